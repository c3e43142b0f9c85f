#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::AdRewards {

// An amount, and the button that takes it.
class RewardForAdsPanel : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> Button;
    engine::Ref<engine::Text> CountText;

private:
    BOOST_DESCRIBE_CLASS(RewardForAdsPanel, (), (Button, CountText), (), ())
};

class EnergyForAdsRewardPanel final : public RewardForAdsPanel {
    BOOST_DESCRIBE_CLASS(EnergyForAdsRewardPanel, (RewardForAdsPanel), (), (), ())
};

class MoneyForAdsRewardPanel final : public RewardForAdsPanel {
    BOOST_DESCRIBE_CLASS(MoneyForAdsRewardPanel, (RewardForAdsPanel), (), (), ())
};

}
