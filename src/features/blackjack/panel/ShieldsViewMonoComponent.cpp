#include "features/blackjack/panel/ShieldsViewMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/FrameLoop.hpp"

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;

namespace {

constexpr double secondsBetweenShields = 0.09;

}

void ShieldsViewMonoComponent::OnEnabled() {
    _crowns = _wallet->Crown.Balance.OnValueChanged([this](std::int64_t) { RefreshLayout(); });
    RefreshLayout();
}

void ShieldsViewMonoComponent::RefreshLayout() {
    _capacity = std::clamp<std::size_t>(std::size_t(_shieldsService->MaxShield()), 1, _slots.size());
    for (std::size_t slot = 0; slot < _slots.size(); ++slot)
        _slots[slot]->SetActive(slot < _capacity);
    ForceUpdateShields();
}

void ShieldsViewMonoComponent::ForceUpdateShields() {
    for (std::size_t slot = 0; slot < _capacity; ++slot)
        Shield(slot).SetActive(std::int64_t(slot) < _shieldsService->Shields().Value());
}

void ShieldsViewMonoComponent::UpdateShields() {
    const std::int64_t count = std::max<std::int64_t>(_shieldsService->Shields(), 0);
    LightUp(std::min(std::size_t(count), _capacity));
}

Task<> ShieldsViewMonoComponent::LightUp(std::size_t count) {
    for (std::size_t slot = 0; slot < count; ++slot) {
        if (Shield(slot).IsActiveItself())
            continue;
        Shield(slot).SetActive(true);
        ScaleTo(Shield(slot).GetTransform(), 1, 0.3).SetFrom({1.6f, 1.6f, 1}).SetEase(Ease::OutBack);
        co_await Seconds(secondsBetweenShields, DestroyToken());
    }
}

void ShieldsViewMonoComponent::SetCurrentShieldTargets() {
    _currentDisabledShields.clear();
    for (std::size_t slot = 0; slot < _capacity; ++slot)
        if (!Shield(slot).IsActiveItself())
            _currentDisabledShields.push_back(_slots[slot]->GetTransform().Position());
}

Vector3 ShieldsViewMonoComponent::GetCurrentShieldTargetPoint() {
    if (_currentDisabledShields.empty())
        return GetDefaultShieldsTarget();
    const Vector3 target = _currentDisabledShields.front();
    _currentDisabledShields.erase(_currentDisabledShields.begin());
    return target;
}

Vector3 ShieldsViewMonoComponent::GetDefaultShieldsTarget() const {
    return _slots[_capacity - 1]->GetTransform().Position();
}

void ShieldsViewMonoComponent::PlayPumpParticles(Vector3 place) {
    _pumpParticles->GetTransform().SetPosition(place);
    _pumpParticles->Play();
}

std::vector<Transform*> ShieldsViewMonoComponent::GetIconsForPump() const {
    std::vector<Transform*> icons;
    for (std::size_t slot = 0; slot < _capacity; ++slot)
        icons.push_back(&Shield(slot).GetTransform());
    return icons;
}

}
