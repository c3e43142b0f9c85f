#include "features/collections/panel/CollectableSetScrollViewMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

#include <fmt/format.h>

namespace Features::Collections {

using namespace engine;

void CollectableSetScrollViewMonoComponent::UpdateCounter(CardsProgress progress) {
    _completedCheckedIcon->SetActive(progress.IsComplete());
    _counterPanel->SetActive(!progress.IsComplete());
    _counter->SetText(fmt::format("{}/{}", progress.Opened, progress.All));
}

void CollectableSetScrollViewMonoComponent::ShowCountNewCards(int count) {
    _panelCountNewCards->SetActive(count > 0);
    _countNewCards->SetText(std::to_string(count));
}

void CollectableSetScrollViewMonoComponent::SetPosY(bool isActive) {
    const auto [height, scale] = PlaceOf(isActive);
    Tweens::KillOf(*_body);
    _body->SetAnchoredPosition({0, height});
    _body->SetLocalScale(Vector3::All(scale));
    ShowFrame(isActive);
}

void CollectableSetScrollViewMonoComponent::AnimatePosY(bool isActive) {
    constexpr double seconds = 0.2;
    const auto [height, scale] = PlaceOf(isActive);
    Tweens::KillOf(*_body);
    MoveAnchoredYTo(*_body, height, seconds).SetEase(isActive ? Ease::OutSine : Ease::InSine);
    ScaleTo(*_body, scale, seconds).SetEase(Ease::OutSine);
    ShowFrame(isActive);
}

}
