#pragma once

#include "features/globalevents/RunSaveLoadService.hpp"

namespace Features::Offers {

// Keeps the player's progress in a run. Once that has ended nothing is written any more, since the next run's
// progress lies in the same place.
template <class T>
class OfferSaveLoadService : public GlobalEvents::RunSaveLoadService<T> {
public:
    using GlobalEvents::RunSaveLoadService<T>::RunSaveLoadService;

    engine::Task<> Save() override {
        this->_run->Container(); // an error once it has ended
        return GlobalEvents::RunSaveLoadService<T>::Save();
    }
};

}
