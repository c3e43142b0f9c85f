#pragma once

#include "features/competitions/ITournamentNakamaSaveLoadService.hpp"

namespace Features::Competitions {

// The stored object.
class TournamentNakamaSaveLoadService final : public SaveSystem::SaveLoadServiceBase<TournamentStorageData>,
                                              public ITournamentNakamaSaveLoadService {
public:
    TournamentNakamaSaveLoadService() : SaveLoadServiceBase("TournamentSaveData", "TournamentEvent") {}
    const TournamentStorageData& Data() const override {
        static const TournamentStorageData none;
        return LoadedData() ? *LoadedData() : none;
    }
};

}
