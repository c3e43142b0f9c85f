#pragma once

#include "engine/scopes/Inject.hpp"
#include "engine/tasks/CompletionSource.hpp"
#include "engine/tasks/Together.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"

namespace Features::BlackJack {

class BlackJackInputToUIService final : public engine::Object, public IBlackJackInputToUIService {
public:
    void LockInput() override { _canInput = false; }
    void UnlockInput() override {
        _canInput = true;
        std::exchange(_unlocked, {}).Complete();
    }
    bool CanInput() const override { return _canInput; }
    engine::Task<> WaitForInput(engine::CancellationToken token) override {
        return _canInput ? engine::Task<>() : engine::AsTask(_unlocked.Wait(std::move(token)));
    }
    void ClickAttempt() override {
        if (_autoRollService->AutoRollEnabled().Value())
            _autoRollService->AutoRollEnabled().SetValue(false);
    }

private:
    bool _canInput = false;
    engine::CompletionSource<> _unlocked;
    engine::Inject<IAutoRollService> _autoRollService;
};

}
