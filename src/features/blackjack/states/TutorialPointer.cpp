#include "features/blackjack/states/TutorialPointer.hpp"

#include "engine/tasks/Together.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "presentation/tutorial/HandAnimationMonoComponent.hpp"
#include "presentation/tutorial/HandTransformResolverMonoComponent.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;

void TutorialPointer::PointAtDeck(Gesture gesture) { PointFromPanel(_deckViewService->DeckView(), gesture); }

void TutorialPointer::PointAtNextDeck() {
    PointFromPanel(_nextDeckViewService->NextDeckActor(), Gesture::Tap);
}

Task<> TutorialPointer::PointAtDeckAfter(float seconds) {
    Hide();
    if (!co_await WasCancelled(Seconds(seconds, _delay.Token())))
        PointAtDeck();
}

void TutorialPointer::PointFromPanel(Ref<Foundation::Actor> target, Gesture gesture) {
    const auto panel = _panelService->GetPanel(Global::PanelName::BlackjackGamePanel);
    if (panel && target)
        PointAt(target->GetTransform(), panel->Holder(), gesture);
}

void TutorialPointer::PointAt(const Transform& place, SceneObject& parent, Gesture gesture) {
    Hide();
    _hand = _tutorialFactory->SpawnHand(parent);
    _hand->ResolveMonoComponent<HandTransformResolverMonoComponent>()->SetPositionWorld(place);
    const auto animation = _hand->ResolveMonoComponent<HandAnimationMonoComponent>();
    gesture == Gesture::Hold ? animation->PlayPress() : animation->Play();
}

void TutorialPointer::Hide() {
    _delay.Cancel();
    _delay = {};
    if (_hand)
        _hand->Holder().Destroy();
    _hand = nullptr;
}

}
