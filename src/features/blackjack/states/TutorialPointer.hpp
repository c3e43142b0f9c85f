#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IDeckViewService.hpp"
#include "features/blackjack/INextDeckViewService.hpp"
#include "presentation/tutorial/TutorialFactory.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::BlackJack {

// How the pointing hand keeps away from what it shows.
struct PointerAim {
    engine::Vector2 Distance; // from the middle of the place towards the wrist
    bool IsFromLeft = false;
};

// A hand that shows a new player where to tap, until it is told to go. There is one at a time.
class TutorialPointer final : public engine::Object {
public:
    enum class Gesture { Tap, Hold };
    void PointAtDeck(Gesture gesture = Gesture::Tap);
    // For a player who doesn't know what to do; not at all when he taps before.
    engine::Task<> PointAtDeckAfter(float seconds);
    void PointAtNextDeck();
    // The hand is drawn above everything that the parent holds.
    void PointAt(const engine::Transform& place, engine::SceneObject& parent, const PointerAim& aim = {},
                 Gesture gesture = Gesture::Tap);
    void Hide();

private:
    void PointFromPanel(engine::Ref<Foundation::Actor> target, const PointerAim& aim, Gesture gesture);

    engine::Ref<Foundation::Actor> _hand;
    engine::CancellationSource _delay;
    engine::Inject<Presentation::ITutorialFactory> _tutorialFactory;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<IDeckViewService> _deckViewService;
    engine::Inject<INextDeckViewService> _nextDeckViewService;
};

}
