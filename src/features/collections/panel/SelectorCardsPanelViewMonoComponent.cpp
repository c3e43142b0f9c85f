#include "features/collections/panel/SelectorCardsPanelViewMonoComponent.hpp"

#include "features/collections/panel/ChestPicture.hpp"

#include <fmt/format.h>

#include <algorithm>

namespace Features::Collections {

void SelectorCardsPanelViewMonoComponent::OnCreated() {
    _fillBarHorizontal = Ui::FillBarHorizontal(_fillBar);
    _fillBarHorizontal.Initialize();
    for (const auto& button : _closeButtons)
        _taps += button->Clicked.Subscribe([this] { Holder().Destroy(); });
    _taps += _exchangeButton->Clicked.Subscribe([this] { ExchangeTapped.Raise(); });
    _taps += _autoSelectToggle->Changed.Subscribe([this](bool isOn) { AllSelect(isOn); });
}

void SelectorCardsPanelViewMonoComponent::Initialize(const ExchangeCardsData& offer) {
    _chestImage->SetSprite(ChestPicture(offer.RewardType));
    _selection->Initialize(offer.ExchangePrice);
    _autoSelectToggle->SetOnSilently(true);
    _selectorCardsScroll->Show({&*_selection, [this] { OnCardChanged(); }});
    _noCards->SetActive(_selection->Cards().empty());
    UpdateViews();
}

void SelectorCardsPanelViewMonoComponent::AllSelect(bool isActive) {
    _selection->AllSelect(isActive);
    UpdateViews();
}

void SelectorCardsPanelViewMonoComponent::OnCardChanged() {
    _autoSelectToggle->SetOnSilently(false);
    UpdateViews();
}

void SelectorCardsPanelViewMonoComponent::UpdateViews() {
    constexpr float seconds = 0.15f;
    const int price = _selection->MaxCountStarsSelect();
    const int stars = std::clamp(_selection->CurrentCountStarsSelect(), 0, price);
    _fillBarHorizontal.SetBarSizeFromNormalized(price ? float(stars) / float(price) : 1, seconds);
    _selectedCardsText->SetText(fmt::format("{}/{}", stars, price));
    _exchangeButton->SetInteractable(_selection->IsEnough());
    _selectorCardsScroll->UpdateItems();
}

}
