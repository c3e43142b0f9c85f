#include "backend/NakamaPoolRequests.hpp"

#include "backend/GameServerClient.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "logging/Log.hpp"

#include <algorithm>
#include <filesystem>

namespace BackEnd {

using namespace engine;
using Foundation::Turn;

namespace {

constexpr double secondsUntilCircle = 1;
constexpr double longestPassing = 30; // seconds: a kill costs no more than what was saved in these

}

Outage OutageOf(const std::exception& error) {
    if (dynamic_cast<const std::filesystem::filesystem_error*>(&error))
        return Outage::NotTaken; // a new player's first file already finds no room
    const auto* serverError = dynamic_cast<const ServerError*>(&error);
    switch (serverError ? serverError->Status : 0) {
    case ServerError::CantBeKept:
        return Outage::NotTaken;
    case ServerError::LoginExpired: // and a new one was refused
        return Outage::NotLetIn;
    default:
        return Outage::NoAnswer;
    }
}

Task<std::string> NakamaPoolRequests::Add(QueuedCall call) {
    const Place place = PlaceFor(call.Turn);
    if (place != _tasks.begin() && !call.Record.empty()) {
        // Only a neighbour: a call between the two may rest on the older one, and the newer one on it.
        TaskData& before = *std::prev(place);
        if (before.Call.Record == call.Record && !before.WasSent) {
            before.Call = std::move(call);
            return before.Answered.Wait();
        }
    }
    TaskData task{std::move(call), FrameLoop::Current().RealTime()};
    const Task<std::string> answer = task.Answered.Wait();
    _tasks.insert(place, std::move(task));
    if (!_isSending)
        Update();
    return answer;
}

NakamaPoolRequests::Place NakamaPoolRequests::PlaceFor(Turn turn) {
    const double longAgo = FrameLoop::Current().RealTime() - longestPassing;
    const auto lets = [longAgo](const TaskData& waiting) {
        return !waiting.WasSent && waiting.Call.Turn == Turn::InOrder && waiting.AddedAt > longAgo;
    };
    Place place = _tasks.end();
    while (turn == Turn::Next && place != _tasks.begin() && lets(*std::prev(place)))
        --place;
    return place;
}

Task<> NakamaPoolRequests::Update() {
    _isSending = true;
    if (_watch.IsFinished())
        _watch = WatchWaits();
    try {
        co_await SendAll();
    } catch (const Cancelled&) {
        // The game was closed in the middle of a call.
    }
    // Whoever still waits is let go, or he and this queue would keep each other alive for ever.
    while (!_tasks.empty())
        std::exchange(_tasks, {});
    _isSending = false;
    ShowCircle(false);
}

Task<> NakamaPoolRequests::SendAll() {
    while (!_tasks.empty())
        if (const auto outage = co_await TrySend(_tasks.front()))
            co_await _reconnectionService->TryToReconnectFromConnectionLost(*outage);
}

Task<std::optional<Outage>> NakamaPoolRequests::TrySend(TaskData task) {
    CancellationToken().ThrowIfCancelled(); // the next start asks again
    _tasks.front().WasSent = true;
    _sentAt = FrameLoop::Current().RealTime();
    std::optional<std::string> answer;
    std::exception_ptr refusal;
    Outage outage = Outage::NoAnswer;
    try {
        answer = co_await task.Call.Send();
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        const auto* serverError = dynamic_cast<const ServerError*>(&error);
        if (serverError && !serverError->CanSucceedLater())
            refusal = std::current_exception();
        outage = OutageOf(error);
        Log::Network::Error("Cant send Request\nMessage : {}\nDescription : {}", error.what(),
                            task.Call.Description);
    }
    _sentAt = std::nullopt;
    if (!answer && !refusal)
        co_return outage;
    _tasks.pop_front();
    if (refusal)
        task.Answered.Fail(refusal);
    else
        task.Answered.Complete(std::move(*answer));
    co_return std::nullopt;
}

Task<> NakamaPoolRequests::WatchWaits() {
    for (; _isSending; co_await NextFrame())
        ShowCircle(HasPlayerWaited());
}

bool NakamaPoolRequests::HasPlayerWaited() const {
    const double latest = FrameLoop::Current().RealTime() - secondsUntilCircle;
    const auto isAwaited = [latest](const TaskData& task) {
        return task.Call.Turn == Turn::Next && task.AddedAt <= latest;
    };
    return _sentAt && (*_sentAt <= latest || std::ranges::any_of(_tasks, isAwaited));
}

void NakamaPoolRequests::ShowCircle(bool isShown) {
    if (auto* circle = _circle.Find())
        isShown ? circle->Show() : circle->Hide();
}

}
