#pragma once

#include "engine/ui/Button.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::RateUs {

class RateUsSorryPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> SupportButton;

private:
    BOOST_DESCRIBE_CLASS(RateUsSorryPanel, (), (SupportButton), (), ())
};

}
