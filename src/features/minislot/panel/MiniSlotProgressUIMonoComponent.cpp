#include "features/minislot/panel/MiniSlotProgressUIMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

namespace Features::MiniSlot {

using namespace engine;

void MiniSlotProgressUIMonoComponent::Initialize(const std::vector<int>& multipliers) {
    for (std::size_t step = 0; step < std::min(_labels.size(), multipliers.size()); ++step)
        _labels[step]->SetText("x" + std::to_string(multipliers[step]));
}

void MiniSlotProgressUIMonoComponent::SetProgress(int step, double seconds) {
    const float height = step > 0 ? _heights.at(std::size_t(step) - 1) : 0;
    RectTransform& fill = _fill->GetRect();
    Tweens::KillOf(fill);
    ResizeTo(fill, {fill.SizeDelta().x, height}, seconds).SetEase(Ease::OutBack);
    for (int label = 0; label < int(_labels.size()); ++label)
        _labels[std::size_t(label)]->SetColor(label < step ? _fillTextColor : _unFillTextColor);
    if (step > std::exchange(_step, step))
        PunchScale(_labels.at(std::size_t(step) - 1)->GetTransform(), Vector3::All(0.4f), 0.4, 3);
}

}
