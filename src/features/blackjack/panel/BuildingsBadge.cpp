#include "features/blackjack/panel/BuildingsBadge.hpp"

#include "engine/animation/Motions.hpp"

namespace Features::BlackJack {

using namespace engine;

void BuildingsBadge::OnStarted() {
    _badge->SetActive(false);
    auto* upgrades = _upgradeStorage.Find();
    if (!upgrades)
        return;
    _changes = upgrades->AvailableUpgrades().OnValueChanged([this](int count) { Show(count); });
    Show(upgrades->AvailableUpgrades().Value());
}

void BuildingsBadge::Show(int count) {
    _badge->SetActive(count > 0);
    _text->SetText(std::to_string(count));
    if (count > std::exchange(_count, count))
        ScaleTo(_badge->GetTransform(), 1, 0.4).SetFrom(Vector3::All(1.8f)).SetEase(Ease::OutBack);
}

}
