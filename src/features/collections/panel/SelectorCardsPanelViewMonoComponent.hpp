#pragma once

#include "engine/ui/Toggle.hpp"
#include "features/collections/CollectableTables.hpp"
#include "features/collections/panel/SelectorCardsScroll.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

namespace Features::Collections {

// Lets the player choose which spare cards he gives for a chest. The cheapest are chosen already.
class SelectorCardsPanelViewMonoComponent final : public engine::Component {
public:
    engine::Event<> ExchangeTapped;

    void OnCreated() override;
    void Initialize(const ExchangeCardsData& offer);

private:
    void AllSelect(bool isActive);
    void OnCardChanged();
    void UpdateViews();

    engine::Ref<engine::Image> _chestImage, _fillBar;
    engine::Ref<engine::Text> _selectedCardsText;
    engine::Ref<engine::Toggle> _autoSelectToggle;
    engine::Ref<engine::Button> _exchangeButton;
    std::vector<engine::Ref<engine::Button>> _closeButtons;
    engine::Ref<SelectorCardsScroll> _selectorCardsScroll;
    // Shown when the credit alone is enough.
    engine::Ref<engine::SceneObject> _noCards;
    Ui::FillBarHorizontal _fillBarHorizontal;
    engine::Subscriptions _taps;
    engine::Inject<CardSelectorRuntimeDataService> _selection;

    BOOST_DESCRIBE_CLASS(SelectorCardsPanelViewMonoComponent, (), (), (),
                         (_chestImage, _fillBar, _selectedCardsText, _autoSelectToggle, _exchangeButton,
                          _closeButtons, _selectorCardsScroll, _noCards))
};

}
