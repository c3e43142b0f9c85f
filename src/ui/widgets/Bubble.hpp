#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/ui/Button.hpp"

namespace Ui {

// A word of explanation beside what was tapped, one at a time. It goes by itself or at a tap on it, and
// leaves all other taps alone.
class Bubble final : public engine::Component {
public:
    void OnCreated() override;
    void Show();
    void Hide();

private:
    double _seconds = 3;
    engine::Tween _leaving;
    engine::Subscription _taps;
    BOOST_DESCRIBE_CLASS(Bubble, (), (), (), (_seconds))
};

}
