#pragma once

#include "ui/panels/PanelAnimationsMonoComponent.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::AutoBattle {

// Covers the change between table and battle.
class AutoBattleLoadingPanel final : public Ui::PanelBase {
    BOOST_DESCRIBE_CLASS(AutoBattleLoadingPanel, (), (), (), ())
};

class AutoBattleLoadingPanelPresenter final : public Ui::PanelPresenter<AutoBattleLoadingPanel> {
public:
    engine::Task<> Initialize() override { return {}; }
};

}
