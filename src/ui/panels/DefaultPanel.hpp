#pragma once

#include "ui/panels/PanelBase.hpp"

namespace Ui {

// For panels that need no fields of their own.
class DefaultPanel final : public PanelBase {};

}
