/*
 * Holds the steps that the energy and shield rewards share: the glow and jump of the two cards,
 * the fade of the panel and the hiding of the card icons. The reward classes call them in their
 * own order, and cards and panel are looked up anew on each call.
 */
#include "features/blackjack/views/results/BlackJackDoubleRewardAnimations.hpp"

#include "engine/drawing/Image.hpp"
#include "engine/tasks/Together.hpp"
#include "engine/ui/Fades.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "features/blackjack/views/cards/BlackJackCardMaterialsProviderMonoComponent.hpp"
#include "features/blackjack/views/cards/CardView.hpp"

namespace Features::BlackJack {

using namespace engine;

void GlowUp(const Ref<Foundation::Actor>& card) {
    const auto look = card->ResolveMonoComponent<BlackJackCardMaterialsProviderMonoComponent>();
    // The getter returns 0 instead of the present glow, so each call lights the card from dark to
    // 1.
    Change<float>([] { return 0.0f; }, [look](const float& strength) { look->SetGlow(strength); }, 1, 0.25)
        .LinkTo(card->Holder());
}

Task<> BlackJackDoubleRewardAnimations::PlayDoubleCardsEvent(CancellationToken token) {
    const auto cards = _cardLayoutService->GetCardViews();
    for (const auto& card : cards)
        GlowUp(card);
    // Needs at least two cards. Opposite signs tilt them opposite ways: 10 gives a z angle of -10,
    // and -10 gives 10. The task ends when both jumps have ended.
    co_await WhenAll(GetDoubleCardsSequence(RootOf(cards.at(1)), 10).SetId("DoubleCard 0").Wait(token),
                     GetDoubleCardsSequence(RootOf(cards.at(0)), -10).SetId("DoubleCard 1").Wait(token));
}

// Scaling takes 0.15 + 0.3 + 0.15 = 0.6. The punch joins the last step at 0.45, just as the tilt
// ends, so the whole jump lasts 0.75.
Sequence BlackJackDoubleRewardAnimations::GetDoubleCardsSequence(Transform& card, float rotate) const {
    Sequence jump;
    jump.Append(ScaleTo(card, 0.8f, 0.15).SetEase(Ease::OutQuart))
        .Append(ScaleTo(card, 1.2f, 0.3).SetEase(Ease::InQuart))
        .Append(ScaleTo(card, 1, 0.15).SetEase(Ease::InOutSine))
        .Join(PunchPosition(card, {-0.4f, 0, 0}, 0.3))
        .Insert(0, RotateLocalTo(card, {0, 0, -rotate}, 0.45).SetEase(Ease::InCirc))
        .LinkTo(card.Holder());
    return jump;
}

Task<> BlackJackDoubleRewardAnimations::FadeBlackJackPanel(bool isActive, CancellationToken token) {
    const auto panel = _panelService->GetOpenedPanel<IBlackJackGamePanel>();
    // Without an open game panel there is nothing to fade, and the task ends at once.
    if (!panel)
        co_return;
    // Buttons and dark screen go opposite ways: the buttons are clear while the screen is dark.
    const float buttons = isActive ? 0 : 1;
    Sequence fade;
    fade.Insert(0, FadeTo(panel->HideButtonsCanvasGroup(), buttons, 0.5).SetEase(Ease::InOutSine))
        .Insert(0, FadeTo(panel->DarkScreen(), isActive ? 0.96f : 0, 0.7).SetEase(Ease::InOutSine))
        .SetId("BlackJackDoubleRewardAnimations FadeBlackJackPanel")
        .LinkTo(panel->DarkScreen().Holder());
    co_await fade.Wait(token);
}

void BlackJackDoubleRewardAnimations::HideIcons() const {
    for (const auto& card : _cardLayoutService->GetCardViews())
        card->ResolveMonoComponent<BlackJackCardMaterialsProviderMonoComponent>()->SetFadeIcon(0);
}

}
