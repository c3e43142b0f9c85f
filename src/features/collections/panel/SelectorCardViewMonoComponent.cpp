#include "features/collections/panel/SelectorCardViewMonoComponent.hpp"

#include <fmt/format.h>

namespace Features::Collections {

void SelectorCardViewMonoComponent::OnCreated() {
    _taps += _selectButton->Clicked.Subscribe([this] {
        _selection->Select(*_card);
        Changed.Raise();
    });
    for (const auto& button : {_deSelectButton, _cardButton})
        _taps += button->Clicked.Subscribe([this] {
            _selection->DeSelect(*_card);
            Changed.Raise();
        });
}

void SelectorCardViewMonoComponent::Initialize(CollectableCardModel& card,
                                               CardSelectorRuntimeDataService& selection) {
    _card = &card;
    _selection = &selection;
    _cardView->Initialize(card);
    _selectedDuplicates->SetText(fmt::format("{}/{}", card.SelectedDuplicates, card.CountDuplicates));
    _selectButton->Holder().SetActive(selection.CanSelect(card));
    _deSelectButton->Holder().SetActive(card.SelectedDuplicates > 0);
    _cardButton->SetInteractable(card.SelectedDuplicates > 0 && !selection.CanSelect(card));
    ActivateCard(card.SelectedDuplicates > 0);
}

void SelectorCardViewMonoComponent::ActivateCard(bool isActive) {
    for (engine::Image* image : _cardView->Holder().GetAllInChildren<engine::Image>())
        image->GetMaterial().EffectAmount = isActive ? 0 : 1;
    if (!isActive)
        _cardView->SetOutlineColor(_nonActiveOutlineColor);
    _selectedDuplicates->SetColor(isActive ? engine::Color::White() : _nonActiveCounterColor);
}

}
