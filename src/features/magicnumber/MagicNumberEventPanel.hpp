#pragma once

#include "ui/panels/PanelBase.hpp"

namespace Features::MagicNumber {

class MagicNumberEventPanel final : public Ui::PanelBase {};

}
