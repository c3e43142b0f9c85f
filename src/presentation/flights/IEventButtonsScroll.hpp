#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "features/globalevents/kinds/ContentType.hpp"

namespace Presentation {

// The column of event buttons on the blackjack screen.
class IEventButtonsScroll {
public:
    virtual ~IEventButtonsScroll() = default;
    // Brings the button of this content into view and holds the column still.
    virtual engine::Task<> DisableScroll(Features::GlobalEvents::ContentType contentType,
                                         engine::CancellationToken token) = 0;
    virtual void EnableScroll() = 0;
};

}
