#pragma once

#include "features/collections/panel/CollectableCardsCollectionMonoComponent.hpp"
#include "features/collections/panel/CollectableSetsMenuMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Collections {

// The album.
class CollectablePanel final : public Ui::PanelBase {
public:
    engine::Ref<CollectableSetsMenuMonoComponent> MainMenuPanel;
    engine::Ref<CollectableCardsCollectionMonoComponent> CardsCollectionPanel;
    engine::Ref<engine::Button> ReturnToMainPanelButton, ExchangeButton, InfoButton;
    // How many chests the player can buy.
    engine::Ref<engine::SceneObject> ExchangeCounter;
    engine::Ref<engine::Text> ExchangeCounterText;
    engine::Ref<engine::Text> StarsText;
    engine::TemplateHandle ExchangePanel, InfoPanel;

private:
    BOOST_DESCRIBE_CLASS(CollectablePanel, (),
                         (MainMenuPanel, CardsCollectionPanel, ReturnToMainPanelButton, ExchangeButton,
                          InfoButton, ExchangeCounter, ExchangeCounterText, StarsText, ExchangePanel,
                          InfoPanel),
                         (), ())
};

}
