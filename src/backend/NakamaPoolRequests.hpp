#pragma once

#include "backend/IReconnectionService.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/tasks/CompletionSource.hpp"

#include <deque>
#include <functional>

namespace BackEnd {

// What a call that failed tells about the server.
Outage OutageOf(const std::exception& error);

// Sends the game's calls one at a time, in their order, and never gives one up: a call that fails waits for
// the connection to come back and is sent again as it was. Only what the server refuses for good fails, for
// its caller alone. It outlives logins.
class NakamaPoolRequests final : public engine::Object {
public:
    using Call = std::function<engine::Task<std::string>()>;

    // The answer of the call when its turn has come and it has succeeded. The description is for the log.
    engine::Task<std::string> Add(Call func, std::string description);
    // Whoever closes the game waits for this a moment, so that the last saves arrive.
    bool IsEmpty() const { return _tasks.empty(); }

private:
    struct TaskData {
        Call Func;
        std::string Description;
        engine::CompletionSource<std::string> Answered;
    };

    engine::Task<> Update();
    engine::Task<> SendAll();
    // None when the call has its answer.
    engine::Task<std::optional<Outage>> TrySend(TaskData task);
    engine::Task<> ShowLoading(int call);

    std::deque<TaskData> _tasks;
    bool _isSending = false;
    int _lastCall = 0; // a new number at each call's begin and end
    engine::Inject<IReconnectionService> _reconnectionService;
    engine::Inject<IReconnectionCircle> _circle;
};

}
