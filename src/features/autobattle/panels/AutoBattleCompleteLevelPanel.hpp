#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/Button.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::AutoBattle {

// What a won level brings.
class AutoBattleCompleteLevelPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> CollectButton;
    engine::Ref<engine::SceneObject> RewardsRoot;
    engine::Ref<engine::Text> Title;
    engine::TemplateHandle Tile, MoneyTile;

private:
    BOOST_DESCRIBE_CLASS(AutoBattleCompleteLevelPanel, (),
                         (CollectButton, RewardsRoot, Title, Tile, MoneyTile), (), ())
};

}
