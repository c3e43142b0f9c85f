#pragma once

#include "ui/panels/PanelPresenter.hpp"

namespace Ui {

// Darkens the whole screen, such as for a tutorial.
class BlackScreenPanel final : public PanelBase {};
using BlackScreenPanelPresenter = SilentPresenter<BlackScreenPanel>;

// Takes all taps, unseen.
class InputLockPanel final : public PanelBase {};
using InputLockPanelPresenter = SilentPresenter<InputLockPanel>;

}
