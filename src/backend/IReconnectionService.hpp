#pragma once

#include "engine/tasks/Task.hpp"

namespace BackEnd {

enum class Outage {
    NoAnswer, // the server can't be reached, or is too busy
    NotTaken, // it answers, but can't keep what it is sent: its disk may be full
    NotLetIn, // it answers, but refuses the login: its key is another one
};

// Brings the player back when the server fails him.
class IReconnectionService {
public:
    virtual ~IReconnectionService() = default;
    // Ends after a successful login, or with the game. All who wait at the same time share one attempt.
    virtual engine::Task<> TryToReconnectFromConnectionLost(Outage outage) = 0;
};

// The small sign that a call takes long. It is told again and again whether it is to be seen.
class IReconnectionCircle {
public:
    virtual ~IReconnectionCircle() = default;
    virtual void Show() = 0;
    virtual void Hide() = 0;
};

}
