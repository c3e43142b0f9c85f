#pragma once

#include "features/autobattle/panels/AutoBattleLoadingPanel.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::AutoBattle {

class AutoBattleLoadingPanelPresenter final : public Ui::PanelPresenter<AutoBattleLoadingPanel> {
public:
    engine::Task<> Initialize() override { return {}; }
};

}
