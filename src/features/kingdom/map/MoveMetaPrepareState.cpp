#include "features/kingdom/map/MoveMetaPrepareState.hpp"

namespace Features::Kingdom {

using namespace engine;

Task<> MoveMetaPrepareState::Enter(CancellationToken token) {
    const int finished = CurrentKingdom() - 1;
    co_await ShowMap(finished, token);
    Transform& marker = *Scene().PlayerMarker;
    const auto path = Map().PathFrom(finished);
    if (!path)
        throw std::logic_error("No way leads on from kingdom " + std::to_string(finished));
    marker.SetPosition(path->Start() + Vector3(0, 0, marker.Position().z));
    co_await StateMachine().EnterState<MoveMetaGameLoopState>();
}

}
