#include "backend/NakamaPoolRequests.hpp"

#include "backend/GameServerClient.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/tasks/Together.hpp"
#include "logging/Log.hpp"

#include <filesystem>

namespace BackEnd {

using namespace engine;

namespace {

constexpr double secondsUntilCircle = 1;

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

Task<std::string> NakamaPoolRequests::Add(Call func, std::string description) {
    TaskData task{std::move(func), std::move(description), {}};
    const Task<std::string> answer = task.Answered.Wait();
    _tasks.push_back(std::move(task));
    if (!_isSending)
        Update();
    return answer;
}

Task<> NakamaPoolRequests::Update() {
    _isSending = true;
    try {
        co_await SendAll();
    } catch (const Cancelled&) {
        // The game was closed in the middle of a call.
    }
    // Whoever still waits is let go, or he and this queue would keep each other alive for ever.
    while (!_tasks.empty())
        std::exchange(_tasks, {});
    _isSending = false;
}

Task<> NakamaPoolRequests::SendAll() {
    while (!_tasks.empty())
        if (const auto outage = co_await TrySend(_tasks.front()))
            co_await _reconnectionService->TryToReconnectFromConnectionLost(*outage);
}

Task<std::optional<Outage>> NakamaPoolRequests::TrySend(TaskData task) {
    CancellationToken().ThrowIfCancelled(); // the next start asks again
    ShowLoading(++_lastCall);
    std::optional<std::string> answer;
    std::exception_ptr refusal;
    Outage outage = Outage::NoAnswer;
    try {
        answer = co_await task.Func();
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        const auto* serverError = dynamic_cast<const ServerError*>(&error);
        if (serverError && !serverError->CanSucceedLater())
            refusal = std::current_exception();
        outage = OutageOf(error);
        Log::Network::Error("Cant send Request\nMessage : {}\nDescription : {}", error.what(),
                            task.Description);
    }
    ++_lastCall;
    if (auto* circle = _circle.Find())
        circle->Hide();
    if (!answer && !refusal)
        co_return outage;
    _tasks.pop_front();
    if (refusal)
        task.Answered.Fail(refusal);
    else
        task.Answered.Complete(std::move(*answer));
    co_return std::nullopt;
}

Task<> NakamaPoolRequests::ShowLoading(int call) {
    co_await Seconds(secondsUntilCircle);
    if (auto* circle = call == _lastCall ? _circle.Find() : nullptr)
        circle->Show();
}

}
