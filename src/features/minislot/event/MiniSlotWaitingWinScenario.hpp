#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "features/minislot/rules/MiniSlotSpinService.hpp"

namespace Features::MiniSlot {

// Tells who has left with a win on the machine's display that it waits for him, once for each win.
class MiniSlotWaitingWinScenario final : public engine::Object,
                                         public BlackJack::IBlackJackCustomRewardsScenario {
public:
    bool CanBePlayed() override;
    engine::Task<> Apply(engine::CancellationToken token) override;
    bool NeedsQuietTable() override { return false; } // nobody waits for it

private:
    int LastSpin() const { return _dataService->SaveData().Spin; }

    std::optional<int> _toldSpin;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<MiniSlotSpinService> _spinService;
    engine::Inject<MiniSlotRuntimeDataService> _dataService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
};

}
