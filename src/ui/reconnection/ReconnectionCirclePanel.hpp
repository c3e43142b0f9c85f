#pragma once

#include "ui/panels/SilentPresenter.hpp"

namespace Ui {

// Turns while a call takes long.
class ReconnectionCirclePanel final : public PanelBase {};
using ReconnectionCirclePanelPresenter = SilentPresenter<ReconnectionCirclePanel>;

}
