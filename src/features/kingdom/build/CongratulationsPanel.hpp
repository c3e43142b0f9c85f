#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Kingdom {

// Names the kingdom that has just been finished.
class CongratulationsPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> NextButton;
    engine::Ref<engine::Text> KingdomName;

private:
    BOOST_DESCRIBE_CLASS(CongratulationsPanel, (), (NextButton, KingdomName), (), ())
};

}
