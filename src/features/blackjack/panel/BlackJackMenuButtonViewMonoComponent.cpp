#include "features/blackjack/panel/BlackJackMenuButtonViewMonoComponent.hpp"

#include "features/collections/ICollectableGameContentEntity.hpp"
#include "features/collections/ICollectableRuntimeDataService.hpp"
#include "logging/Log.hpp"

namespace Features::BlackJack {

using namespace Collections;

void BlackJackMenuButtonViewMonoComponent::OnStarted() {
    if (auto* upgrades = _upgradeStorage.Find())
        _upgrades = upgrades->AvailableUpgrades().OnValueChanged([this](int) { SetCountNotify(); });
    SetCountNotify();
}

void BlackJackMenuButtonViewMonoComponent::SetCountNotify() {
    int count = CountNewCards();
    if (auto* upgrades = _upgradeStorage.Find())
        count += upgrades->AvailableUpgrades().Value();
    if (const auto* news = _botsNewsNotifier.Find())
        count += news->CountNewNotifies();
    _badge->SetActive(count > 0);
    _badgeText->SetText(std::to_string(count));
}

int BlackJackMenuButtonViewMonoComponent::CountNewCards() const {
    const auto* content = _contentService.Find();
    const auto collection = content ? content->GetEntity<ICollectableGameContentEntity>() : nullptr;
    if (!collection)
        return 0;
    auto* album = collection->Container().Find<ICollectableRuntimeDataService>();
    if (!album) {
        Log::Gameplay::Error("Cant update notify for collectable");
        return 0;
    }
    return album->CountNewCards();
}

}
