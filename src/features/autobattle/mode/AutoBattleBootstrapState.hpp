#pragma once

#include "features/autobattle/mode/AutoBattleState.hpp"
#include "features/blackjack/IDeckClickController.hpp"

namespace Features::AutoBattle {

// The battle is set up as it was left, behind the cover.
class AutoBattleBootstrapState final : public AutoBattleState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Task<> WaitForPictures(engine::CancellationToken token) const;

    engine::Config<AutoBattleEnemiesConfiguration> _enemies;
    engine::Config<AutoBattleLevelConfiguration> _levels;
    engine::Inject<AutoBattleLevelService> _levelService;
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
    engine::Inject<AutoBattleMultiplySpinService> _multiplySpinService;
    engine::Inject<AutoBattleExit> _exit;
    engine::Inject<BlackJack::IDeckClickController> _deckClickController;
    engine::Inject<Boot::ISceneService<AutoBattleGameSceneProvider>> _sceneService;
    engine::Inject<Foundation::DateTimeCounter> _dateTimeCounter;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
