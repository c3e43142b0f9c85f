#pragma once

#include "foundation/names/IndexGenerator.hpp"
#include "foundation/scene/Actor.hpp"
#include "ui/panels/PanelName.hpp"

namespace Ui {

// The root component of everything that the game opens and closes as a unit. Its object is made at each
// opening and destroyed at each closing.
class PanelBase : public Foundation::Actor {
public:
    Global::PanelName PanelName();
};

// A panel of this class is known by the class's name, in code and in content.
template <std::derived_from<PanelBase> Panel>
inline constexpr Global::PanelName NameOfPanel{Foundation::IndexGenerator::GetIndexForType<Panel>()};

}
