#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/Text.hpp"

namespace Features::MiniSlot {

// A number in a window of the machine. A new one comes up from below and pushes the old one out.
class MiniSlotCounter final : public engine::Component {
public:
    void Show(std::int64_t value);
    void Roll(std::int64_t value);
    std::int64_t Value() const { return _value; }

private:
    std::string TextOf(std::int64_t value) const;

    engine::Ref<engine::Text> _currentText, _nextText;
    std::string _icon; // behind the number
    float _distance = 150;
    std::int64_t _value = 0;
    engine::Tween _roll;
    BOOST_DESCRIBE_CLASS(MiniSlotCounter, (), (), (), (_currentText, _nextText, _icon, _distance))
};

}
