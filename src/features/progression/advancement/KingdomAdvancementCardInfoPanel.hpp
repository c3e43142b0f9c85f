#pragma once

#include "features/progression/advancement/KingdomAdvancementCardViewResolverMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Progression {

// One feature: what it does, and what its next level brings.
class KingdomAdvancementCardInfoPanel final : public Ui::PanelBase {
public:
    engine::Ref<KingdomAdvancementCardViewResolverMonoComponent> Card;
    engine::Ref<engine::Text> Title;
    engine::Ref<engine::RectTransform> Window, NextLevel;

private:
    BOOST_DESCRIBE_CLASS(KingdomAdvancementCardInfoPanel, (), (Card, Title, Window, NextLevel), (), ())
};

}
