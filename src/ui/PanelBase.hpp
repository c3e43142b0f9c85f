#pragma once

#include "engine/reflection/Describe.hpp"
#include "foundation/scene/Actor.hpp"
#include "ui/PanelName.hpp"

#include <set>

namespace Ui {

// The base of everything that opens over the game. A panel is made anew at each opening and destroyed at its
// closing.
class PanelBase : public Foundation::Actor {
public:
    Ui::PanelName PanelName() const { return _panelName; }

private:
    Ui::PanelName _panelName{}; // std::set by the panel's template
    BOOST_DESCRIBE_CLASS(PanelBase, (), (), (), (_panelName))
};

}
