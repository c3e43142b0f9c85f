/*
 * Binds the league's storage struct to the common saving and loading of runs, under two fixed
 * names.
 */
#pragma once

#include "features/competitions/league/HunterLeagueSaveData.hpp"
#include "features/globalevents/RunSaveLoadService.hpp"

namespace Features::Competitions {

// The stored object.
class HunterLeagueNakamaSaveLoadService final
    : public GlobalEvents::RunSaveLoadService<HunterLeagueStorageData> {
public:
    HunterLeagueNakamaSaveLoadService() : RunSaveLoadService("Event", "HunterLeague") {}
};

}
