#pragma once

#include "backend/INakamaBatchRequests.hpp"
#include "backend/INakamaRequests.hpp"
#include "backend/IReconnectionService.hpp"

namespace BackEnd {

class GameServerClient;

// The player's place on the server, from the last login.
struct NakamaProfile {
    GameServerClient* Client = nullptr;
    BackEnd::Session Session;
    AccountRecord Account;
};

class INakamaService {
public:
    virtual ~INakamaService() = default;
    // Logs this device in. False when that failed; it can be tried again at any time.
    virtual engine::Task<bool> Initialize(engine::CancellationToken token) = 0;
    // Why the last login failed.
    virtual Outage LastOutage() const = 0;
    virtual const NakamaProfile& Profile() const = 0;
    virtual INakamaRequests& Requests() = 0;
    virtual INakamaBatchRequests& BatchRequests() = 0;
};

}
