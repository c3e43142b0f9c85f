/*
 * Spawns, places and removes the hand that points during lessons. The ways to show it meet in
 * PointAt, which calls Hide first, so a former hand and a pending delay are gone before a new hand
 * appears.
 */
#include "features/blackjack/states/TutorialPointer.hpp"

#include "engine/tasks/Together.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "presentation/tutorial/HandAnimationMonoComponent.hpp"
#include "presentation/tutorial/HandTransformResolverMonoComponent.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;

void TutorialPointer::PointAtDeck(Gesture gesture) {
    constexpr PointerAim besideTitle{{100, 125}}, belowSign{{40, -190}};
    PointFromPanel(_deckViewService->DeckView(), gesture == Gesture::Hold ? belowSign : besideTitle, gesture);
}

void TutorialPointer::PointAtNextDeck() {
    constexpr PointerAim besideNumber{{78, 0}, true};
    PointFromPanel(_nextDeckViewService->NextDeckActor(), besideNumber, Gesture::Tap);
}

Task<> TutorialPointer::PointAtDeckAfter(float seconds) {
    // Hide comes first because it renews _delay; the wait below then hangs on the fresh token. A
    // later Hide or PointAt cancels it, and no belated hand shows up.
    Hide();
    if (!co_await WasCancelled(Seconds(seconds, _delay.Token())))
        PointAtDeck();
}

void TutorialPointer::PointFromPanel(Ref<Foundation::Actor> target, const PointerAim& aim, Gesture gesture) {
    const auto panel = _panelService->GetPanel(Global::PanelName::BlackjackGamePanel);
    // If the panel or the target is missing, nothing happens at all, and a hand shown earlier
    // stays.
    if (panel && target)
        PointAt(target->GetTransform(), panel->Holder(), aim, gesture);
}

void TutorialPointer::PointAt(const Transform& place, SceneObject& parent, const PointerAim& aim,
                              Gesture gesture) {
    Hide();
    _hand = _tutorialFactory->SpawnHand(parent);
    const auto hand = _hand->ResolveMonoComponent<HandTransformResolverMonoComponent>();
    hand->SetPositionWorld(place);
    if (aim.IsFromLeft)
        hand->ComeFromLeft();
    hand->KeepOff(aim.Distance);
    const auto animation = _hand->ResolveMonoComponent<HandAnimationMonoComponent>();
    gesture == Gesture::Hold ? animation->PlayPress() : animation->Play();
}

void TutorialPointer::Hide() {
    _delay.Cancel();
    // A cancelled source stays cancelled, so the next delay needs a new one or it would end at
    // once.
    _delay = {};
    if (_hand)
        _hand->Holder().Destroy();
    _hand = nullptr;
}

}
