#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Offers {

// Keeps the player's progress in a run. Once that has ended nothing is written any more, since the next run's
// progress lies in the same place.
template <class T>
class OfferSaveLoadService : public SaveSystem::SaveLoadServiceBase<T> {
public:
    using SaveSystem::SaveLoadServiceBase<T>::SaveLoadServiceBase;

    engine::Task<> Save() override {
        _run->Container();
        return SaveSystem::SaveLoadServiceBase<T>::Save();
    }

private:
    engine::Inject<GlobalEvents::GameContentEntity> _run;
};

}
