#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "features/progression/advancement/KingdomAdvancementCardViewMonoComponent.hpp"

namespace Features::Progression {

// Shows a feature as complete, growing or not reached yet, whichever its claimed cards say.
class KingdomAdvancementCardViewResolverMonoComponent final : public engine::Component {
public:
    void Resolve(KingdomAdvancementCardType advancementCardType);

private:
    using View = engine::Ref<KingdomAdvancementCardViewMonoComponent>;
    void Show(const View& view, const KingdomAdvancementCardData& card, int crowns);
    void ShowDescription(KingdomAdvancementCardType advancementCardType);

    View _upgradableView, _receivedView, _closedView;
    // Where there is room for them; the next level only while the feature grows.
    View _nextLevel;
    engine::Ref<engine::Text> _description;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<IKingdomAdvancementDataService> _kingdomAdvancementDataService;

    BOOST_DESCRIBE_CLASS(KingdomAdvancementCardViewResolverMonoComponent, (), (), (),
                         (_upgradableView, _receivedView, _closedView, _nextLevel, _description))
};

}
