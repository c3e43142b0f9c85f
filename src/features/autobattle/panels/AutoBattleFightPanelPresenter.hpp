#pragma once

#include "features/autobattle/battle/AutoBattleLevelConfiguration.hpp"
#include "features/autobattle/battle/AutoBattleSaveLoadService.hpp"
#include "features/autobattle/panels/AutoBattleFightPanel.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::AutoBattle {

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
