#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "features/progression/advancement/KingdomAdvancementCardViewMonoComponent.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::Progression {

// Shows a feature as complete, growing or not reached yet, whichever the player's crowns say.
class KingdomAdvancementCardViewResolverMonoComponent final : public engine::Component {
public:
    void Resolve(KingdomAdvancementCardType advancementCardType);

private:
    engine::Ref<KingdomAdvancementCardViewMonoComponent> _upgradableView, _receivedView, _closedView;
    engine::Ref<engine::Text> _description; // where there is room for one
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<IKingdomAdvancementDataService> _kingdomAdvancementDataService;

    BOOST_DESCRIBE_CLASS(KingdomAdvancementCardViewResolverMonoComponent, (), (), (),
                         (_upgradableView, _receivedView, _closedView, _description))
};

}
