#pragma once

#include "engine/ui/Canvas.hpp"

namespace Features::BlackJack {

// Lets a part of the screen fade in from its edge when the screen opens.
class SlideIn final : public engine::Component {
public:
    void OnStarted() override;

private:
    engine::Vector2 _from; // the way back to its place, in units
    engine::Ref<engine::CanvasGroup> _group;

    BOOST_DESCRIBE_CLASS(SlideIn, (), (), (), (_from, _group))
};

}
