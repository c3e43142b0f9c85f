#include "features/collections/panel/CollectionCardViewMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

#include <fmt/format.h>

namespace Features::Collections {

void CollectionCardViewMonoComponent::Initialize(const CollectableCardModel& card) {
    CollectionCardViewBase::Initialize(card);
    const CollectableSetConfigData& set = SetOf(card);
    ShowPicture(set.Cards.at(std::size_t(card.IndexCard)));
    _cardPanelNameIcon->SetColor(card.IsGolden ? _goldPlateColor : set.NamePlateColor);
    _cardFrameIcon->SetSprite(card.IsGolden ? _goldFrame : _defaultFrame); // a list shows other cards in it
    if (card.IsGolden)
        SetOutlineColor(_goldOutlineColor);
    for (const auto& part : _goldenParts)
        part->SetActive(card.IsGolden);
}

void CollectionCardViewMonoComponent::ShowPicture(const CollectableCardData& data) {
    const bool isDeep = !_layers.empty() && data.Layers.size() == _layers.size();
    _cardIcon->SetSprite(data.CardImage);
    _cardIcon->SetEnabled(!isDeep);
    for (std::size_t layer = 0; layer < _layers.size(); ++layer) {
        _layers[layer]->SetEnabled(isDeep);
        if (isDeep)
            _layers[layer]->SetSprite(data.Layers[layer]);
    }
}

void CollectionCardViewMonoComponent::PopNew() {
    ShowNew(true);
    engine::ScaleTo(_newCardPanel->GetTransform(), 1, 0.3)
        .SetFrom(engine::Vector3::All(0))
        .SetEase(engine::Ease::OutBack, 3);
}

void CollectionCardViewMonoComponent::ShowDuplicates(int count) {
    _duplicatePanel->SetActive(count > 0);
    _countDuplicatesText->SetText(fmt::format("+ {}", count));
}

}
