#pragma once

#include "features/autobattle/battle/AutoBattleLevelConfiguration.hpp"
#include "features/autobattle/panels/AutoBattleLevelProgress.hpp"
#include "features/autobattle/panels/AutoBattleRewardBagView.hpp"
#include "ui/panels/PanelPresenter.hpp"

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

class AutoBattleFightPanelPresenter final : public Ui::PanelPresenter<AutoBattleFightPanel> {
public:
    engine::Task<> Initialize() override;
    void ShowLevel();
    // The player can leave between two turns only.
    void SetExitEnabled(bool isEnabled);

private:
    engine::Config<AutoBattleLevelConfiguration> _levels;
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
};

}
