#pragma once

#include "engine/ui/Button.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Player {

class PlayerStatisticPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::SceneObject> StatisticRoot;
    engine::Ref<engine::Button> OpenPlayerChangerPanelButton;

private:
    BOOST_DESCRIBE_CLASS(PlayerStatisticPanel, (), (StatisticRoot, OpenPlayerChangerPanelButton), (), ())
};

}
