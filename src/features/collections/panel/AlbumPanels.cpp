#include "features/collections/panel/AlbumPanels.hpp"

#include "features/collections/panel/CollectableCompletePanel.hpp"
#include "features/collections/panel/CollectableCompleteSetPanel.hpp"
#include "features/collections/panel/CollectableInfoSwiper.hpp"
#include "features/collections/panel/CollectablePanelPresenter.hpp"
#include "features/collections/panel/CollectionCardRotate.hpp"
#include "features/collections/panel/CollectionCardTurnAnimationMonoComponent.hpp"
#include "features/collections/panel/ExchangeCardsPanelViewMonoComponent.hpp"
#include "features/collections/panel/NewCardsBadge.hpp"
#include "features/collections/panel/PlaceHolderCardViewMonoComponent.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Collections {

void AddAlbumPanels() {
    using Global::PanelName;
    Ui::PanelPresenterTypes::Add<CollectablePanelPresenter>(PanelName::CollectablePanel);
    Ui::PanelPresenterTypes::Add<CollectableCompleteSetPanelPresenter>(
        PanelName::CollectableCompleteSetPanel);
    Ui::PanelPresenterTypes::Add<CollectableCompleteBookPanelPresenter>(
        PanelName::CollectableCompleteBookPanel);
    engine::ComponentTypes::Add<
        CollectableCardInfoView, CollectableCardsCollectionMonoComponent, CollectableInfoSwiper,
        CollectableSetScrollViewMonoComponent, CollectableSetViewMonoComponent,
        CollectableSetsMenuMonoComponent, CollectionCardRotate, CollectionCardTurnAnimationMonoComponent,
        CollectionCardViewMonoComponent, ExchangeButtonViewMonoComponent, ExchangeCardsPanelViewMonoComponent,
        NewCardsBadge, PlaceHolderCardViewMonoComponent, SelectorCardScrollItem,
        SelectorCardViewMonoComponent, SelectorCardsPanelViewMonoComponent, SelectorCardsScroll>();
}

}
