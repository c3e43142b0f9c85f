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
    if (std::exchange(_isShown, isShown) == isShown)
        return;
    _fade.Kill();
    _group->BlocksRaycasts = isShown;
    _upgrades = {};
    if (!isShown) {
        _fade = FadeTo(*_group, 0, 0.2).OnComplete([this] { Holder().SetActive(false); });
        return;
    }
    constexpr double seconds = 0.3;
    Holder().SetActive(true);
    _buildButton->Holder().SetActive(CanBuild());
    if (auto* upgrades = _upgradeStorage.Find())
        _upgrades = upgrades->AvailableUpgrades().OnValueChanged([this](int) { FollowPrices(); });
    _shopButton->Holder().SetActive(_gameConfigProvider->GameConfigData().ShopEnable);
    _fade = FadeTo(*_group, 1, seconds).SetFrom(0);
    ScaleTo(GetTransform(), 1, seconds).SetFrom(Vector3::All(0.7f)).SetEase(Ease::OutBack);
}

void NextSteps::FollowPrices() {
    SceneObject& build = _buildButton->Holder();
    const bool isNew = CanBuild() && !build.IsActiveItself();
    build.SetActive(CanBuild());
    if (isNew)
        ScaleTo(build.GetTransform(), 1, 0.3).SetFrom({}).SetEase(Ease::OutBack);
}

}
