#pragma once

#include "engine/ui/Button.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::RateUs {

class RateUsPanel final : public Ui::PanelBase {
public:
    // From one star up.
    std::vector<engine::Ref<engine::Button>> Stars;

private:
    BOOST_DESCRIBE_CLASS(RateUsPanel, (), (Stars), (), ())
};

}
