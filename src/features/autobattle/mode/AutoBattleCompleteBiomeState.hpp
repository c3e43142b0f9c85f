#pragma once

#include "features/autobattle/mode/AutoBattleState.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::AutoBattle {

// The last monster has fallen: the run ends, which leads to the table, where the bag is paid out.
class AutoBattleCompleteBiomeState final : public AutoBattleState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<BlackJack::IAutoRollService> _autoRollService;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
