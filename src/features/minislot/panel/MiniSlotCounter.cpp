#include "features/minislot/panel/MiniSlotCounter.hpp"

#include "engine/animation/Motions.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::MiniSlot {

using namespace engine;
using Foundation::TextToLettersConverter;

std::string MiniSlotCounter::TextOf(std::int64_t value) const {
    return TextToLettersConverter::FormatValue(value) + _icon;
}

void MiniSlotCounter::Show(std::int64_t value) {
    _roll.Kill();
    _value = value;
    _currentText->SetText(TextOf(value));
    _currentText->GetRect().SetAnchoredPosition({});
    _nextText->GetRect().SetAnchoredPosition({0, -_distance});
}

void MiniSlotCounter::Roll(std::int64_t value) {
    if (value == _value)
        return;
    Show(_value);
    _nextText->SetText(TextOf(value));
    _value = value;
    Sequence roll;
    roll.Append(MoveAnchoredYTo(_nextText->GetRect(), 0, 0.4).SetEase(Ease::OutBack));
    roll.Join(MoveAnchoredYTo(_currentText->GetRect(), _distance, 0.3).SetEase(Ease::OutCubic));
    roll.AppendCallback([this] { Show(_value); }).LinkTo(Holder());
    _roll = roll;
}

}
