#include "features/collections/panel/CollectableCardsCollectionMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/drawing/Sprites.hpp"
#include "features/collections/panel/CollectionCardViewMonoComponent.hpp"
#include "features/collections/panel/RewardsText.hpp"
#include "foundation/scene/TransformExtensions.hpp"

#include <algorithm>

namespace Features::Collections {

using namespace engine;

void CollectableCardsCollectionMonoComponent::OnCreated() {
    _taps += _rightSwipeButton->Clicked.Subscribe([this] { Step(1); });
    _taps += _leftSwipeButton->Clicked.Subscribe([this] { Step(-1); });
}

void CollectableCardsCollectionMonoComponent::Step(int direction) {
    UpdateCollectionView(Neighbour(direction));
    SlideCardsIn(direction);
}

void CollectableCardsCollectionMonoComponent::SlideCardsIn(int direction) {
    constexpr float way = 1100;
    RectTransform& cards = *_cardsRoot->Rect();
    Tweens::KillOf(cards);
    MoveAnchoredXTo(cards, 0, 0.3).SetFrom(float(direction) * way).SetEase(Ease::OutCubic);
}

int CollectableCardsCollectionMonoComponent::Neighbour(int direction) const {
    const int count = _runtimeData->TotalSets();
    return (_currentIndexSet + direction + count) % count;
}

void CollectableCardsCollectionMonoComponent::PrepareNeighbours() const {
    std::vector<SpriteHandle> pictures;
    for (const int direction : {-1, 1}) {
        const CollectableSetConfigData& set = _runtimeData->Sets()[std::size_t(Neighbour(direction))];
        pictures.push_back(set.CollectionPanelSprite);
        for (const CollectableCardData& card : set.Cards)
            pictures.push_back(card.CardImage);
    }
    Sprites::Prepare(pictures);
}

void CollectableCardsCollectionMonoComponent::UpdateCollectionView(int indexSet) {
    const bool wasShown = Holder().IsActive() && !_cells.empty();
    _currentIndexSet = indexSet;
    ShowHeader(_runtimeData->Sets().at(std::size_t(indexSet)));
    CardsPresent(indexSet, !wasShown);
    if (_cells.empty())
        CreateStrip();
    UpdateStrip(wasShown);
    for (CollectableCardModel* card : _runtimeData->CardsOf(indexSet))
        card->IsNew = false;
    PrepareNeighbours();
}

void CollectableCardsCollectionMonoComponent::ShowHeader(const CollectableSetConfigData& set) {
    _collectionNameText->SetText(set.Name);
    _panelImage->SetSprite(set.CollectionPanelSprite);
    _setProgressIcon->SetSprite(set.Icon);
    _rewards->SetText(RewardsText(_rewardSpawner->GetCollectionReward(_currentIndexSet)));
    _receivedTick->SetActive(_runtimeData->Album.CompleteSetsRewards[_currentIndexSet]);
}

void CollectableCardsCollectionMonoComponent::CardsPresent(int indexSet, bool isOpening) {
    _cardTaps.Clear();
    Foundation::TransformExtensions::Clear(*_cardsRoot);
    int number = 0;
    for (const CollectableCardModel* card : _runtimeData->CardsOf(indexSet)) {
        SceneObject& view = CreateCard(*card);
        _cardTaps += view.GetInChildren<Button>()->Clicked.Subscribe(
            [this, card, place = Ref(view)] { LookAt(*card, *place); });
        if (isOpening || card->IsNew)
            PopIn(view, number, card->IsNew);
        ++number;
    }
}

// What was seen in full is no longer new, also after a restart.
void CollectableCardsCollectionMonoComponent::LookAt(const CollectableCardModel& card, SceneObject& view) {
    if (auto* owned = view.Get<CollectionCardViewMonoComponent>()) {
        owned->ShowNew(false);
        const auto marked =
            std::ranges::count_if(_cardsRoot->GetAllInChildren<CollectionCardViewMonoComponent>(),
                                  &CollectionCardViewMonoComponent::IsShownNew);
        _cells[std::size_t(_currentIndexSet)]->ShowCountNewCards(int(marked));
    }
    _cardInfo->ShowCardInfo(view.GetTransform(), card);
    _runtimeData->Save();
}

SceneObject& CollectableCardsCollectionMonoComponent::CreateCard(const CollectableCardModel& card) {
    auto& view = (card.IsOpened ? _card : _placeHolder).Instantiate<CollectionCardViewBase>(*_cardsRoot);
    view.Initialize(card);
    if (auto* owned = dynamic_cast<CollectionCardViewMonoComponent*>(&view)) {
        owned->ShowNew(card.IsNew);
        owned->ShowDuplicates(card.CountDuplicates);
    }
    return view.Holder();
}

// Row by row; new ones come last.
void CollectableCardsCollectionMonoComponent::PopIn(SceneObject& card, int number, bool isNew) {
    constexpr double betweenCards = 0.02, untilNewOnes = 0.35;
    ScaleTo(card.GetTransform(), 1, 0.25)
        .SetFrom(isNew ? Vector3() : Vector3::All(0.7f))
        .SetDelay(number * betweenCards + (isNew ? untilNewOnes : 0))
        .SetEase(Ease::OutBack);
}

void CollectableCardsCollectionMonoComponent::CreateStrip() {
    for (const CollectableSetConfigData& set : _runtimeData->Sets()) {
        auto& cell = _viewCellPrefab.Instantiate<CollectableSetScrollViewMonoComponent>(*_container);
        cell.Initialize(set);
        const int indexSet = int(_cells.size());
        _taps += cell.Clicked().Subscribe([this, indexSet] {
            const int way = indexSet - _currentIndexSet;
            UpdateCollectionView(indexSet);
            if (way)
                SlideCardsIn(way > 0 ? 1 : -1);
        });
        _cells.emplace_back(cell);
    }
    // A wide window shows all sets and so begins with the first.
    _taps += _scroller->GetRect().SizeChanged.Subscribe([this] { ScrollToShownSet(false); });
}

void CollectableCardsCollectionMonoComponent::UpdateStrip(bool isAnimated) {
    for (int indexSet = 0; indexSet < int(_cells.size()); ++indexSet) {
        auto& cell = *_cells[std::size_t(indexSet)];
        cell.UpdateCounter(_collectableService->GetProgress(indexSet));
        cell.ShowCountNewCards(_collectableService->CountNewCards(indexSet));
        if (isAnimated)
            cell.AnimatePosY(indexSet == _currentIndexSet);
        else
            cell.SetPosY(indexSet == _currentIndexSet);
    }
    ScrollToShownSet(isAnimated);
}

void CollectableCardsCollectionMonoComponent::ScrollToShownSet(bool isAnimated) {
    // Its place leaves room for the one before it.
    const float last = float(_cells.size()) - 3.6f;
    const float share = std::clamp((float(_currentIndexSet) - 0.6f) / last, 0.0f, 1.0f);
    Change<float>([this] { return _scroller->NormalizedPosition().x; },
                  [this](const float& x) {
                      _scroller->SetNormalizedPosition({x, 0});
                  },
                  share, isAnimated ? 0.2 : 0.0)
        .LinkTo(*_scroller)
        .SetEase(Ease::Linear);
}

}
