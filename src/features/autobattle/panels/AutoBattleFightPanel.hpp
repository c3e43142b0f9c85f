#pragma once

#include "features/autobattle/panels/AutoBattleLevelProgress.hpp"
#include "features/autobattle/panels/AutoBattleRewardBagView.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::AutoBattle {

// What lies over the board: the way ahead, the bag and the way out.
class AutoBattleFightPanel final : public Ui::PanelBase {
public:
    engine::Ref<AutoBattleLevelProgress> ProgressLevel;
    engine::Ref<engine::Button> ExitButton;
    engine::Ref<AutoBattleRewardBagView> Bag;

private:
    BOOST_DESCRIBE_CLASS(AutoBattleFightPanel, (), (ProgressLevel, ExitButton, Bag), (), ())
};

}
