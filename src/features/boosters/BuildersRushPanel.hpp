#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Boosters {

class BuildersRushPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Text> DiscountText;
    engine::Ref<engine::Button> MoveToBuildMetaButton;

private:
    BOOST_DESCRIBE_CLASS(BuildersRushPanel, (), (DiscountText, MoveToBuildMetaButton), (), ())
};

}
