#include "features/minislot/panel/MiniSlotLampsMonoComponent.hpp"

#include "engine/tasks/FrameLoop.hpp"

#include <cmath>

namespace Features::MiniSlot {

using namespace engine;

void MiniSlotLampsMonoComponent::OnStarted() {
    for (const Vector2& place : _places) {
        auto& lamp = *_lamps.emplace_back(_lampTemplate.Instantiate<Image>(Holder()));
        lamp.GetRect().SetAnchoredPosition(place);
    }
}

void MiniSlotLampsMonoComponent::OnUpdate() {
    constexpr float gap = 6; // lamps from one light to the next
    constexpr float fast = 26, slow = 5, atRest = 0.45f, change = 4;
    const auto seconds = float(FrameLoop::Current().DeltaTime());
    _way = std::fmod(_way + seconds * (_isFast ? fast : slow), gap);
    const float target = _isFast ? 1 : atRest;
    _strength += std::clamp(target - _strength, -change * seconds, change * seconds);
    for (std::size_t lamp = 0; lamp < _lamps.size(); ++lamp) {
        const float behind = std::fmod(_way - float(lamp % std::size_t(gap)) + gap, gap);
        _lamps[lamp]->SetAlpha(_strength * std::max(0.f, 1 - behind / 3));
    }
}

}
