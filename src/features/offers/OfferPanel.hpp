#pragma once

#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Offers {

// Every offer says how long it is on.
class OfferPanel : public Ui::PanelBase {
public:
    engine::Ref<Ui::DateTimeCounterViewTextMonoComponent> TimeLeft;

private:
    BOOST_DESCRIBE_CLASS(OfferPanel, (), (TimeLeft), (), ())
};

}
