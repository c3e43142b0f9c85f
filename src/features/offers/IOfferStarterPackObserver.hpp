#pragma once

#include "engine/tasks/Task.hpp"

namespace Features::Offers {

// Offers new players a pack when their energy runs out, once a day.
class IOfferStarterPackObserver {
public:
    virtual ~IOfferStarterPackObserver() = default;
    virtual engine::Task<> Initialize() = 0;
    // Ends when the offer has closed, or at once when there is none today.
    virtual engine::Task<> TryToInitializeAndShow() = 0;
};

}
