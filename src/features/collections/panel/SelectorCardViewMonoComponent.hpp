#pragma once

#include "engine/ui/Button.hpp"
#include "features/collections/CardSelectorRuntimeDataService.hpp"
#include "features/collections/panel/CollectionCardViewMonoComponent.hpp"

namespace Features::Collections {

// A card with spare copies, and how many of them the player gives.
class SelectorCardViewMonoComponent final : public engine::Component {
public:
    engine::Event<> Changed;

    void OnCreated() override;
    void Initialize(CollectableCardModel& card, CardSelectorRuntimeDataService& selection);

private:
    void ActivateCard(bool isActive);

    engine::Ref<CollectionCardViewMonoComponent> _cardView;
    engine::Ref<engine::Text> _selectedDuplicates;
    engine::Ref<engine::Button> _selectButton, _deSelectButton;
    engine::Ref<engine::Button> _cardButton; // when no more copies can be chosen
    engine::Color _nonActiveOutlineColor, _nonActiveCounterColor;
    CollectableCardModel* _card = nullptr;
    CardSelectorRuntimeDataService* _selection = nullptr;
    engine::Subscriptions _taps;

    BOOST_DESCRIBE_CLASS(SelectorCardViewMonoComponent, (), (), (),
                         (_cardView, _selectedDuplicates, _selectButton, _deSelectButton, _cardButton,
                          _nonActiveOutlineColor, _nonActiveCounterColor))
};

}
