#pragma once

#include "ui/panels/PanelBase.hpp"

namespace Features::Raids {

// Whom the next robbery hits, in large.
class NextStealPanel final : public Ui::PanelBase {
    BOOST_DESCRIBE_CLASS(NextStealPanel, (), (), (), ())
};

}
