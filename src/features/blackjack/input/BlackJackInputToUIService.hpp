#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"

namespace Features::BlackJack {

class BlackJackInputToUIService final : public engine::Object, public IBlackJackInputToUIService {
public:
    void LockInput() override { _canInput = false; }
    void UnlockInput() override { _canInput = true; }
    bool CanInput() const override { return _canInput; }
    void ClickAttempt() override {
        if (_autoRollService->AutoRollEnabled().Value())
            _autoRollService->AutoRollEnabled().SetValue(false);
    }

private:
    bool _canInput = false;
    engine::Inject<IAutoRollService> _autoRollService;
};

}
