#pragma once

#include "engine/base/Ref.hpp"
#include "engine/drawing/Text.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Boosters {

class GoldenMadnessPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Text> MultiplierText;

private:
    BOOST_DESCRIBE_CLASS(GoldenMadnessPanel, (), (MultiplierText), (), ())
};

}
