/*
 * Repeats the login, with a second before each try, until it succeeds; callers who come meanwhile
 * share the attempt under way.
 */
#include "backend/PatientReconnection.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace BackEnd {

using namespace engine;

Task<> PatientReconnection::TryToReconnectFromConnectionLost() {
    if (_attempt.IsFinished())
        _attempt = TryUntilItWorks();
    return _attempt;
}

Task<> PatientReconnection::TryUntilItWorks() {
    const CancellationToken token = _scope->Token();
    do
        co_await Seconds(1, token);
    while (!co_await _nakamaService->Initialize(token));
}

}
