#pragma once

#include "ui/panels/PanelBase.hpp"

namespace Features::AutoBattle {

// Covers the change between table and battle.
class AutoBattleLoadingPanel final : public Ui::PanelBase {
    BOOST_DESCRIBE_CLASS(AutoBattleLoadingPanel, (), (), (), ())
};

}
