#include "features/blackjack/panel/NextSteps.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/ui/Fades.hpp"

namespace Features::BlackJack {

using namespace engine;

void NextSteps::OnCreated() { Holder().SetActive(false); }

bool NextSteps::CanBuild() const {
    auto* upgrades = _upgradeStorage.Find();
    return upgrades && upgrades->AvailableUpgrades().Value() > 0;
}

void NextSteps::SetShown(bool isShown) {
    if (Holder().IsActiveItself() == isShown)
        return;
    Holder().SetActive(isShown);
    if (!isShown)
        return;
    constexpr double seconds = 0.3;
    _buildButton->Holder().SetActive(CanBuild());
    _shopButton->Holder().SetActive(_gameConfigProvider->GameConfigData().ShopEnable);
    FadeTo(*_group, 1, seconds).SetFrom(0);
    ScaleTo(GetTransform(), 1, seconds).SetFrom(Vector3::All(0.7f)).SetEase(Ease::OutBack);
}

}
