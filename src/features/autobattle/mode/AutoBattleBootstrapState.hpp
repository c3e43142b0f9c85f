#pragma once

#include "features/autobattle/mode/AutoBattleState.hpp"

namespace Features::AutoBattle {

// The battle is taken up as it was left, with the lowest bet.
class AutoBattleBootstrapState final : public AutoBattleState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
    engine::Inject<AutoBattleLevelService> _levelService;
    engine::Inject<AutoBattleMultiplySpinService> _multiplySpinService;
};

}
