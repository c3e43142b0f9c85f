#pragma once

#include "engine/config/Config.hpp"
#include "engine/templates/Templates.hpp"
#include "ui/panels/PanelData.hpp"

namespace Features::Offers {

// How a run is dressed. Its row in the calendar may name a file like this in its context; without one it has
// the usual look of its kind.
struct OfferLook {
    Ui::PanelData Panel;
    engine::TemplateHandle Button; // on the table

    static OfferLook Of(const std::string& context, const OfferLook& usual) {
        return context.empty() ? usual : *engine::Config<OfferLook>(context);
    }
};
BOOST_DESCRIBE_STRUCT(OfferLook, (), (Panel, Button))

}
