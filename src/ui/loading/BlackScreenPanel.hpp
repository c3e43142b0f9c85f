#pragma once

#include "ui/panels/SilentPresenter.hpp"

namespace Ui {

// Darkens the whole screen, such as for a tutorial.
class BlackScreenPanel final : public PanelBase {};
using BlackScreenPanelPresenter = SilentPresenter<BlackScreenPanel>;

}
