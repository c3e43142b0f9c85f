/*
 * Runs asynchronous actions one at a time, in the order they asked. While busy, callers wait in
 * _queue; when a SoloControl ends, SetPending wakes the first of them or raises BecameIdle.
 */
#include "foundation/tasks/SoloThread.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace Foundation {

using namespace engine;

Task<SoloControl> SoloThread::ScheduleSolo() {
    if (_isBusy) {
        const CompletionSource<> turn;
        _queue.push_back(turn);
        co_await turn.Wait();
        co_await FreshStack(); // each turn begins inside the end of the one before
    }
    co_return SoloControl(*this);
}

Task<> SoloThread::ScheduleSolo(SoloAction soloAction, engine::CancellationToken cancellationToken) {
    // Held until the action has ended or thrown, which then frees the turn.
    const SoloControl turn = co_await ScheduleSolo();
    co_await soloAction(std::move(cancellationToken));
}

bool SoloThread::TrySolo(SoloAction action, engine::CancellationToken cancellationToken) {
    if (_isBusy)
        return false;
    ScheduleSolo(std::move(action), std::move(cancellationToken));
    return true;
}

void SoloThread::SetPending() {
    if (_queue.empty()) {
        _isBusy = false;
        BecameIdle.Raise();
        return;
    }
    // _isBusy stays true during the handover, so TrySolo can't slip in before the woken waiter.
    const CompletionSource<> next = std::move(_queue.front());
    _queue.pop_front();
    next.Complete();
}

void SoloThread::BreakSchedule() {
    // The queue is emptied before the waiters are cancelled.
    for (const auto& waiter : std::exchange(_queue, {}))
        waiter.Cancel();
    Dispose();
}

void SoloThread::Dispose() {
    if (const auto source = std::exchange(_cancellationTokenSource, std::nullopt))
        source->Cancel();
}

CancellationToken SoloThread::GetToken() {
    if (!_cancellationTokenSource)
        _cancellationTokenSource.emplace();
    return _cancellationTokenSource->Token();
}

}
