#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "features/raids/FakePlayer.hpp"

namespace Ui {

// Shows an opponent's picture and name; either may be left out.
class VisualUIPlayerMonoComponent final : public engine::Component {
public:
    // Hides itself when there is nobody to show.
    void Init(const Features::Raids::FakePlayer* player);

private:
    engine::Ref<engine::Image> _icon;
    engine::Ref<engine::Text> _name;
    BOOST_DESCRIBE_CLASS(VisualUIPlayerMonoComponent, (), (), (), (_icon, _name))
};

}
