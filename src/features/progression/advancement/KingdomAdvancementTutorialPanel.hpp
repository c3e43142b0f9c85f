#pragma once

#include "ui/panels/PanelBase.hpp"

namespace Features::Progression {

// Explains what crowns are good for.
class KingdomAdvancementTutorialPanel final : public Ui::PanelBase {
    BOOST_DESCRIBE_CLASS(KingdomAdvancementTutorialPanel, (), (), (), ())
};

}
