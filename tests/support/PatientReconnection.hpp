/*
 * Reconnects by trying to initialise the service, with a second's wait before each try, until it
 * succeeds; calls that come meanwhile share the running attempt.
 */
#pragma once

#include "backend/INakamaService.hpp"
#include "backend/IReconnectionService.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/tasks/FrameLoop.hpp"

// Simply tries again every second, for games without a screen.
class PatientReconnection final : public engine::Object, public BackEnd::IReconnectionService {
public:
    engine::Task<> TryToReconnectFromConnectionLost(BackEnd::Outage outage) override {
        LastOutage = outage;
        // A call during an attempt joins it instead of starting a second loop.
        if (_attempt.IsFinished())
            _attempt = TryUntilItWorks();
        return _attempt;
    }

    std::optional<BackEnd::Outage> LastOutage;

private:
    engine::Task<> TryUntilItWorks() {
        const engine::CancellationToken token = _scope->Token();
        // Waits first, so even the first try comes a second after the call.
        do
            co_await engine::Seconds(1, token);
        while (!co_await _nakamaService->Initialize(token));
    }

    engine::Inject<BackEnd::INakamaService> _nakamaService;
    engine::Inject<engine::Scope> _scope;
    engine::Task<> _attempt;
};
