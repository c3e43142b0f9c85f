#pragma once

#include "engine/reflection/Describe.hpp"

namespace Ui {

// The layer of the screen in which a panel lies.
enum class PanelLocation { Default = 0, Content = 1, PopUp = 2, Technical = 3, Effects = 4 };
BOOST_DESCRIBE_ENUM(PanelLocation, Default, Content, PopUp, Technical, Effects)

}
