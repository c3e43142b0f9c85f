#pragma once

#include "engine/ui/ScrollView.hpp"
#include "features/collections/panel/CollectableCardInfoView.hpp"
#include "features/collections/panel/CollectableSetScrollViewMonoComponent.hpp"

namespace Features::Collections {

// A page of the album: the cards of one set, what they give together, and the way to the other sets.
class CollectableCardsCollectionMonoComponent final : public engine::Component {
public:
    void OnCreated() override;
    // Cards that were new are so no more from now on.
    void UpdateCollectionView(int indexSet);

private:
    void ShowHeader(const CollectableSetConfigData& set);
    void CardsPresent(int indexSet, bool isOpening);
    engine::SceneObject& CreateCard(const CollectableCardModel& card);
    void LookAt(const CollectableCardModel& card, engine::SceneObject& view);
    static void PopIn(engine::SceneObject& card, int number, bool isNew);
    void CreateStrip();
    void UpdateStrip(bool isAnimated);
    void ScrollToShownSet(bool isAnimated);
    void Step(int direction);
    // From the right for 1, from the left for -1.
    void SlideCardsIn(int direction);
    int Neighbour(int direction) const;
    // Reads the pictures of the sets beside this one, to which the player may go next.
    void PrepareNeighbours() const;

    engine::TemplateHandle _card, _placeHolder, _viewCellPrefab;
    engine::Ref<engine::SceneObject> _cardsRoot, _container, _receivedTick;
    engine::Ref<engine::Text> _collectionNameText, _rewards;
    engine::Ref<engine::Image> _panelImage, _setProgressIcon;
    engine::Ref<engine::Button> _rightSwipeButton, _leftSwipeButton;
    engine::Ref<engine::ScrollView> _scroller;
    engine::Ref<CollectableCardInfoView> _cardInfo;

    int _currentIndexSet = -1;
    std::vector<engine::Ref<CollectableSetScrollViewMonoComponent>> _cells;
    engine::Subscriptions _taps, _cardTaps;
    engine::Inject<CollectableRuntimeDataService> _runtimeData;
    engine::Inject<CollectableService> _collectableService;
    engine::Inject<CollectableNetworkRewardSpawner> _rewardSpawner;

    BOOST_DESCRIBE_CLASS(CollectableCardsCollectionMonoComponent, (), (), (),
                         (_card, _placeHolder, _viewCellPrefab, _cardsRoot, _container, _receivedTick,
                          _collectionNameText, _rewards, _panelImage, _setProgressIcon, _rightSwipeButton,
                          _leftSwipeButton, _scroller, _cardInfo))
};

}
