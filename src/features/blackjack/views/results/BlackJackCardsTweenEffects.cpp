/*
 * Plays a flourish on the first two dealt cards: both glow, shrink, swell past their normal size,
 * tilt opposite ways and end with a sideways punch. Two tween sequences run side by side, each
 * linked to its own card, and the method returns as soon as both have started.
 */
#include "features/blackjack/views/results/BlackJackCardsTweenEffects.hpp"

#include "engine/animation/Motions.hpp"
#include "features/blackjack/views/cards/CardView.hpp"
#include "features/blackjack/views/results/BlackJackDoubleRewardAnimations.hpp"

namespace Features::BlackJack {

using namespace engine;

void BlackJackCardsTweenEffects::PreModeTwoCardsEffect(CancellationToken token) {
    const auto cards = _cardLayoutService->GetCardViews();
    Transform &first = RootOf(cards.at(0)), &second = RootOf(cards.at(1));
    GlowUp(cards[0]);
    GlowUp(cards[1]);
    // Puts the second card a little in front of the first; a smaller z is nearer the viewer.
    second.SetLocalPosition(second.LocalPosition() - Vector3(0, 0, 0.5f));

    Sequence left;
    left.Append(ScaleTo(second, 0.7f, 0.15).SetEase(Ease::OutQuart))
        .AppendCallback([&second] { second.SetPosition(second.Position() - Vector3(0, 0, 1)); })
        .Append(ScaleTo(second, 1.4f, 0.3).SetEase(Ease::InQuart))
        .Append(PunchPosition(second, {-0.4f, 0, 0}, 0.3))
        .Insert(0, RotateLocalTo(second, {0, 0, -25}, 0.5).SetEase(Ease::InCirc))
        .SetId("BlackJackCardsTweenEffects left")
        .LinkTo(second.Holder());
    // Not awaited, so the right sequence starts at once beside this one.
    left.Wait(token);

    Sequence right;
    // The first card trails by 0.1 in scale only; its tilt, inserted at 0, starts together with
    // the other card's.
    right.AppendInterval(0.1)
        .Append(ScaleTo(first, 0.7f, 0.15).SetEase(Ease::OutQuart))
        .Append(ScaleTo(first, 1.35f, 0.3).SetEase(Ease::InQuart))
        .Append(PunchPosition(first, {-0.4f, 0, 0}, 0.3))
        .Insert(0, RotateLocalTo(first, {0, 0, 25}, 0.5).SetEase(Ease::InCirc))
        .SetId("BlackJackCardsTweenEffects right")
        .LinkTo(first.Holder());
    right.Wait(std::move(token));
}

}
