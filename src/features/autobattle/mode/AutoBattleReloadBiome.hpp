#pragma once

#include "features/autobattle/mode/AutoBattleState.hpp"
#include "ui/covers/ILoadingScreen.hpp"

namespace Features::AutoBattle {

// Back to the foot of the mountain. What was won stays in the bag.
class AutoBattleReloadBiome final : public AutoBattleState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<AutoBattleLevelService> _levelService;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
};

}
