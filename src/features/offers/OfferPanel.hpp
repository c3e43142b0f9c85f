#pragma once

#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"
#include "ui/widgets/PopIn.hpp"

namespace Features::Offers {

// Every offer says how long it is on.
class OfferPanel : public Ui::PanelBase {
public:
    engine::Ref<Ui::DateTimeCounterViewTextMonoComponent> TimeLeft;
    // Holds what pops up when the panel opens.
    engine::Ref<Ui::PopIn> Goods;

private:
    BOOST_DESCRIBE_CLASS(OfferPanel, (), (TimeLeft, Goods), (), ())
};

}
