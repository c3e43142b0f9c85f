#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "features/globalevents/kinds/ContentType.hpp"

namespace Features::BlackJack {

// The table's scene and the panels around it, as the flow of the hands opens and closes them.
class IBlackJackScreen {
public:
    virtual ~IBlackJackScreen() = default;
    // Makes everything that stands on the table, once, in the order in which one leans on the other.
    virtual void Initialize() = 0;
    // Loads the mode's animations, panels and sounds.
    virtual engine::Task<> WarmUp(engine::CancellationToken token) = 0;
    virtual void EnableScene() = 0;
    virtual void DisableScene() = 0;
    // The counters and the game panel. Ends when both are there.
    virtual engine::Task<> OpenPanels() = 0;
    // Closes the game panel at once.
    virtual void ClosePanel() = 0;
    // Fades the buttons and hides the counters, which clears the way for the flight into a bonus mode.
    virtual void FadePanels() = 0;
    // Shields that were won are counted when the first of them lands.
    virtual void UpdateShieldsView() = 0;
    // Hides every button, so that a newcomer sees nothing but the deck.
    virtual void SetDeckAlone(bool isAlone) = 0;
    // To the building site, as by its button.
    virtual void MoveToBuildMeta() = 0;
    // As by the button of an event's mode; false when there is none now, or when it takes no tap.
    virtual bool TryOpenGameMode(Features::GlobalEvents::ContentType contentType) = 0;
};

}
