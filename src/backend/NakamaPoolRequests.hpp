#pragma once

#include "backend/IReconnectionService.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/tasks/CompletionSource.hpp"
#include "foundation/values/Turn.hpp"

#include <deque>
#include <functional>

namespace BackEnd {

// What a call that failed tells about the server.
Outage OutageOf(const std::exception& error);

struct QueuedCall {
    std::function<engine::Task<std::string>()> Send;
    std::string Description; // for the log
    Foundation::Turn Turn = Foundation::Turn::InOrder;
    std::string Record = {}; // that it saves, whole
};

// Sends the game's calls one at a time, by their turn, and never gives one up: a call that fails waits for
// the connection to come back and is sent again as it was. Only what the server refuses for good fails, for
// its caller alone. It outlives logins.
class NakamaPoolRequests final : public engine::Object {
public:
    // The answer of the call when its turn has come and it has succeeded. A save takes the place of an older
    // one of its record that was to leave just before it, and answers for both.
    engine::Task<std::string> Add(QueuedCall call);
    // Whoever closes the game waits for this a moment, so that the last saves arrive.
    bool IsEmpty() const { return _tasks.empty(); }

private:
    struct TaskData {
        QueuedCall Call;
        double AddedAt;
        bool WasSent = false; // perhaps in vain
        engine::CompletionSource<std::string> Answered = {};
    };
    using Place = std::deque<TaskData>::iterator;

    Place PlaceFor(Foundation::Turn turn);
    engine::Task<> Update();
    engine::Task<> SendAll();
    // None when the call has its answer.
    engine::Task<std::optional<Outage>> TrySend(TaskData task);
    engine::Task<> WatchWaits();
    // For what he has asked for since he did so, for anything else since it is being sent.
    bool HasPlayerWaited() const;
    void ShowCircle(bool isShown);

    std::deque<TaskData> _tasks;
    bool _isSending = false;
    std::optional<double> _sentAt; // none while the player is asked to reconnect
    engine::Task<> _watch;
    engine::Inject<IReconnectionService> _reconnectionService;
    engine::Inject<IReconnectionCircle> _circle;
};

}
