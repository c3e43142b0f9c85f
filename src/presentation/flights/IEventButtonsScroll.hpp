#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "features/globalevents/kinds/ContentType.hpp"

#include <memory>

namespace Presentation {

// The column of event buttons on the blackjack screen.
class IEventButtonsScroll {
public:
    virtual ~IEventButtonsScroll() = default;
    // Brings the button of this content into view, and holds the column still until the value goes. Who
    // doesn't wait for it keeps the task.
    [[nodiscard]] virtual engine::Task<std::shared_ptr<void>>
    DisableScroll(Features::GlobalEvents::ContentType contentType, engine::CancellationToken token) = 0;
};

}
