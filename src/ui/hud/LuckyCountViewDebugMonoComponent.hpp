/*
 * Ties a debug text to the time its component is enabled: OnEnabled decides anew whether to show
 * it and subscribes, and OnDisabled ends the subscription.
 */
#pragma once

#include "engine/drawing/Text.hpp"
#include "publisher/IPublisherSdk.hpp"
#include "rewards/lucky/ILuckyService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Ui {

// Shows testers the luck that players never see.
class LuckyCountViewDebugMonoComponent final : public engine::Component {
public:
    void OnEnabled() override;
    void OnDisabled() override { _balanceChange.End(); }

private:
    void UpdateText();

    engine::Ref<engine::Text> _text;
    engine::Inject<Publisher::IPublisherSdk> _publisherSdk;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Rewards::ILuckyBag> _luckyBag;
    // Empty until OnEnabled finds debugging switched on.
    engine::Subscription _balanceChange;

    BOOST_DESCRIBE_CLASS(LuckyCountViewDebugMonoComponent, (), (), (), (_text))
};

}
