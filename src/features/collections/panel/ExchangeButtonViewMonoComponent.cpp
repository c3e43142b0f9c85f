#include "features/collections/panel/ExchangeButtonViewMonoComponent.hpp"

#include "features/collections/panel/ChestPicture.hpp"

namespace Features::Collections {

void ExchangeButtonViewMonoComponent::Initialize(const ExchangeCardsData& offer, bool isActive) {
    constexpr float dimmed = 0.7f;
    _chestImage->SetSprite(ChestPicture(offer.RewardType));
    _chestImage->SetAlpha(isActive ? 1 : dimmed);
    _priceText->SetText(std::to_string(offer.ExchangePrice));
    _button->SetInteractable(isActive);
    _lockImage->SetActive(!isActive);
}

void ExchangeButtonViewMonoComponent::ShowLock(const engine::Share<Foundation::DateTimeCounter>& countdown) {
    _dateTimeRoot->SetActive(bool(countdown));
    if (countdown)
        _dateTimeRoot->GetInChildren<Ui::DateTimeCounterViewTextMonoComponent>()->Initialize(*countdown);
}

}
