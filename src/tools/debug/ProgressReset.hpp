#pragma once

#include "backend/INakamaService.hpp"
#include "boot/flow/IGameRestart.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/storage/Preferences.hpp"
#include "engine/tasks/FrameLoop.hpp"

namespace Tools {

// Makes a new player of the tester, who begins at once. Without an answer of the server all stays as it is.
class ProgressReset final : public engine::Object {
public:
    // Two at once are one.
    const engine::Task<>& Run() {
        if (_reset.IsFinished())
            _reset = Reset();
        return _reset;
    }

private:
    engine::Task<> Reset() {
        co_await engine::Until([this] { return _nakamaService->Profile().Client; }, _container->Token());
        co_await _nakamaService->Requests().DeleteAccount();
        engine::Preferences::RemoveAll();
        _gameRestart->RestartWithoutSaving();
    }

    engine::Task<> _reset;
    engine::Inject<engine::Scope> _container;
    engine::Inject<BackEnd::INakamaService> _nakamaService;
    engine::Inject<Boot::IGameRestart> _gameRestart;
};

}
