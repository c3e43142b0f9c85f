#pragma once

#include "foundation/tasks/Tolerate.hpp"

namespace Foundation {

// Tells somebody of what has happened already, such as a payment. Neither his failure, which goes to the log,
// nor his end stops whoever tells it.
template <class Category, std::invocable Listener>
void Tell(std::string_view consequence, Listener&& listener) {
    try {
        Tolerate<Category>(consequence, std::forward<Listener>(listener));
    } catch (const engine::Cancelled&) { // he needs it no more
    }
}

}
