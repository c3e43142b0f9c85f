#pragma once

#include "ui/panels/SilentPresenter.hpp"

namespace Ui {

// Takes all taps, unseen.
class InputLockPanel final : public PanelBase {};
using InputLockPanelPresenter = SilentPresenter<InputLockPanel>;

}
