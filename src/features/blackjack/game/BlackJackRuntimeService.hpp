#pragma once

#include "engine/base/Object.hpp"
#include "engine/base/Registry.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::BlackJack {

class BlackJackRuntimeService final : public engine::Object, public IBlackJackRuntimeService {
public:
    const RevealConfig& GameEventRewardsAnimationConfig() const override { return _gameEventReveal; }
    const RevealConfig& StorageRewardsAnimationConfig() const override { return _storageReveal; }
    const RevealConfig& MiniSlotRewardsAnimationConfig() const override { return _miniSlotReveal; }
    engine::Ref<Foundation::Actor>& ScoreBar() override { return _scoreBar; }
    engine::Ref<Foundation::Actor>& GameScoreView() override { return _gameScoreView; }
    engine::Ref<Foundation::Actor> FoldButton() const override {
        const auto buttons = _foldButtons.All();
        return buttons.empty() ? nullptr : buttons.back().second;
    }
    engine::Subscription AddFoldButton(engine::Ref<Foundation::Actor> button) override {
        return _foldButtons.Add(++_countFoldButtons, std::move(button));
    }
    engine::Ref<Foundation::Actor>& EventBar() override { return _eventBar; }

private:
    const RevealConfig _gameEventReveal{"rewards/reveals/GameEvent"};
    const RevealConfig _storageReveal{"rewards/reveals/Storage"};
    const RevealConfig _miniSlotReveal{"rewards/reveals/MiniSlot"};
    engine::Ref<Foundation::Actor> _scoreBar, _gameScoreView, _eventBar;
    int _countFoldButtons = 0; // so far
    engine::Registry<int, engine::Ref<Foundation::Actor>> _foldButtons;
};

}
