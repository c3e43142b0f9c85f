#pragma once

#include "engine/templates/Templates.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::AutoBattle {

class AutoBattleChooseRewardsPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::SceneObject> BoxContainer;
    std::vector<engine::TemplateHandle> Boxes; // in turn

private:
    BOOST_DESCRIBE_CLASS(AutoBattleChooseRewardsPanel, (), (BoxContainer, Boxes), (), ())
};

}
