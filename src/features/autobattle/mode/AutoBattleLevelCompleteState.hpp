#pragma once

#include "features/autobattle/battle/AutoBattleLevelCompleteService.hpp"
#include "features/autobattle/mode/AutoBattleHaste.hpp"
#include "features/autobattle/mode/AutoBattleShowState.hpp"
#include "features/autobattle/panels/AutoBattleShownReward.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"

namespace Features::AutoBattle {

// The level's reward: shown, chosen from boxes, or multiplied by the wheel.
class AutoBattleLevelCompleteState final : public AutoBattleShowState {
protected:
    engine::Task<> Play(engine::CancellationToken token) override;

private:
    engine::Task<> GiveAll(engine::CancellationToken token);
    engine::Task<> GiveChosen(engine::CancellationToken token);
    engine::Task<> GiveMultiplied(engine::CancellationToken token);
    // From the panel, which closes meanwhile.
    engine::Task<> FlyIntoBag(std::vector<AutoBattleShownReward> rewards, Global::PanelName panelName,
                              engine::CancellationToken token);
    // When all has landed in it.
    engine::Task<> PutBagAway(engine::CancellationToken token);

    engine::Inject<AutoBattleLevelCompleteService> _levelCompleteService;
    engine::Inject<AutoBattleLevelService> _levelService;
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
    engine::Inject<AutoBattleHaste> _haste;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
