#include "features/collections/panel/CollectableCardInfoView.hpp"

#include "engine/animation/Motions.hpp"
#include "features/collections/panel/CollectionCardViewMonoComponent.hpp"
#include "ui/components/ClicksHandlerUI.hpp"

namespace Features::Collections {

using namespace engine;

void CollectableCardInfoView::OnCreated() {
    _backgroundTap = _background->Clicked.Subscribe([this] { HideCardInfo(); });
}

void CollectableCardInfoView::ShowCardInfo(const Transform& mainCard, const CollectableCardModel& card) {
    constexpr float fieldOfView = 60;
    if (_shown)
        return;
    Holder().SetActive(true);
    _cameraService->SetOrthographicCamera(fieldOfView);
    _shown = (card.IsOpened ? _card : _placeHolder).Instantiate<CollectionCardViewBase>(*_cardInfoRoot);
    _shown->Initialize(card);
    if (auto* owned = _shown->Get<CollectionCardViewMonoComponent>())
        owned->ShowDuplicates(card.CountDuplicates);
    _cardTap = _shown->Get<Ui::ClicksHandlerUI>()->PointerUp.Subscribe([this] { HideCardInfo(); });
    Grow(_shown->GetRect(), mainCard);
}

void CollectableCardInfoView::Grow(RectTransform& view, const Transform& mainCard) {
    constexpr double seconds = 0.25;
    constexpr float enlarged = 2.4f;
    view.SetPosition(mainCard.Position());
    view.SetLocalAngles({0, 0, 15});
    MoveAnchoredTo(view, {}, seconds).SetEase(Ease::OutBack);
    RotateLocalTo(view, {}, seconds).SetEase(Ease::OutBack);
    ScaleTo(view, enlarged, seconds).SetEase(Ease::OutBack);
}

void CollectableCardInfoView::HideCardInfo() { Holder().SetActive(false); }

void CollectableCardInfoView::OnDisabled() {
    if (!_shown)
        return;
    _cameraService->Reset();
    _shown->Holder().Destroy();
    _shown = nullptr;
}

}
