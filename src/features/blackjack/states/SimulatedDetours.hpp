#pragma once

#include "boot/GlobalState.hpp"
#include "features/blackjack/IBlackJackScreen.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "tools/api/IGameSimulator.hpp"

#include <map>

namespace Features::BlackJack {

// While the game plays by itself, leaves the table for other modes at the moments where a player would
// choose.
class SimulatedDetours final : public engine::Object {
public:
    // True when another mode takes over; the table comes back by itself.
    bool TryBeforeHand();
    // The same when there is no energy left.
    bool TryAtEnergyEnd();
    // Rewards that wait may bring energy.
    engine::Task<> ClaimAtEnergyEnd();

private:
    bool TryModes(Tools::PlinkoStrategyType plinko, Tools::MiniSlotStrategyType miniSlot,
                  Tools::BuildMetaStrategyType buildMeta);
    bool TryOpen(GlobalEvents::ContentType event);
    bool TryBuild();
    // What the player can spend in the mode.
    std::int64_t BalanceIn(Boot::GlobalState mode) const;
    // What the last visit has left can't be spent.
    bool HasSomethingNew(Boot::GlobalState mode) const;
    void RememberVisit();

    std::map<Boot::GlobalState, std::int64_t> _balancesAfterVisits;
    std::optional<Boot::GlobalState> _visit; // from which the table has just come back
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
    engine::Inject<IBlackJackScreen> _screen;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
