#pragma once

#include "engine/ui/Button.hpp"
#include "features/progression/advancement/KingdomAdvancementRewardAnimationMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Progression {

// The reveal of a card that was just reached.
class KingdomAdvancementCardRewardPanel final : public Ui::PanelBase {
public:
    engine::Ref<KingdomAdvancementCardViewResolverMonoComponent> Card;
    engine::Ref<KingdomAdvancementRewardAnimationMonoComponent> Animation;
    // What the card has paid.
    engine::Ref<KingdomAdvancementBonusMonoComponent> Bonus;
    engine::Ref<engine::Button> CloseButton;

private:
    BOOST_DESCRIBE_CLASS(KingdomAdvancementCardRewardPanel, (), (Card, Animation, Bonus, CloseButton), (), ())
};

}
