#include "features/blackjack/views/cards/CardLayoutService.hpp"

#include "engine/animation/Motions.hpp"
#include "features/blackjack/views/cards/BlackJackCardViewAnimationMonoComponent.hpp"
#include "features/blackjack/views/cards/CardView.hpp"

namespace Features::BlackJack {

using namespace engine;

namespace {

// The way to the place in depth and height; the way across is a movement of its own, so the card flies an
// arc.
Motion<Vector2> MoveUpAndNear(Transform& card, Vector2 target, double seconds) {
    return ChangeOf<Vector2, Transform>(
        card, [](const Transform& at) { return Vector2{at.LocalPosition().y, at.LocalPosition().z}; },
        [](Transform& at, const Vector2& place) {
            at.SetLocalPosition({at.LocalPosition().x, place.x, place.y});
        },
        target, seconds);
}

}

Task<> CardLayoutService::UpdateLayoutStaticPositions(Ref<Foundation::Actor> cardView,
                                                      CancellationToken token) {
    const Vector3 target = _config->GetLayoutDataPositionsByIndex(_cardViews.size() - 1);
    Transform& root = RootOf(cardView);
    root.SetLocalScale(_sceneService->GameSceneComponentsProvider().DeckRoot->GetTransform().LocalScale());
    const float clipLength = PlayDrawClip(cardView, target.x), duration = clipLength * 1.4f;
    const AnimationDrawData& draw = _config->AnimationDrawData;
    const auto land = [this] {
        _soundsService->PlayAudio(Presentation::SoundsGroupName::BlackJack,
                                  Presentation::AudioClipName::BlackJackEndMoveCard,
                                  Presentation::SoundType::Sound);
    };
    constexpr double lag = 0.07;

    _moveSequence = Sequence();
    _moveSequence.Append(MoveUpAndNear(root, {target.y, target.z}, duration).SetEase(draw.MoveCurve))
        .Insert(lag, MoveLocalXTo(root, target.x, duration - lag).SetEase(draw.MoveCurve))
        .Insert(0, ScaleTo(root, CardScale, clipLength).SetEase(draw.ScaleCurve))
        .InsertCallback(duration * draw.LandingShare, land)
        .SetId("MoveSequence CardLayoutService")
        .LinkTo(cardView->Holder());
    _moveSequence.Wait(token);
    return {};
}

float CardLayoutService::PlayDrawClip(const Ref<Foundation::Actor>& cardView, float targetX) const {
    const auto animation = cardView->ResolveMonoComponent<BlackJackCardViewAnimationMonoComponent>();
    if (targetX <= -0.5f)
        animation->PlayLeft();
    else if (targetX >= 0.5f)
        animation->PlayRight();
    else
        animation->PlayCenter();
    return animation->GetLengthOfActiveClip();
}

void CardLayoutService::UpdateLayoutStaticPositionsForce() {
    for (std::size_t index = 0; index < _cardViews.size(); ++index) {
        Transform& root = RootOf(_cardViews[index]);
        root.SetLocalPosition(_config->GetLayoutDataPositionsByIndex(index));
        root.SetLocalScale(Vector3::All(CardScale));
    }
}

}
