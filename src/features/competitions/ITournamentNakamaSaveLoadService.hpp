#pragma once

#include "features/competitions/TournamentStorageData.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Competitions {

class ITournamentNakamaSaveLoadService : public virtual SaveSystem::ISaveLoadService {
public:
    // As it was loaded.
    virtual const TournamentStorageData& Data() const = 0;
};

}
