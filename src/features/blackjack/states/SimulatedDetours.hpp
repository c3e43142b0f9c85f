#pragma once

#include "features/blackjack/IBlackJackScreen.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "rewards/wallet/Wallet.hpp"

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
    using ContentType = GlobalEvents::ContentType;

    bool TryModes(Tools::PlinkoStrategyType plinko, Tools::MiniSlotStrategyType miniSlot,
                  Tools::BuildMetaStrategyType buildMeta);
    bool TryOpen(ContentType mode, std::int64_t balance);
    bool TryBuild();
    // What the player can spend in the mode. When that was the same at the last visit, it can't be spent.
    bool HasSomethingNew(ContentType mode, std::int64_t balance);

    std::map<ContentType, std::int64_t> _balancesAtVisits;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
    engine::Inject<IBlackJackScreen> _screen;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
