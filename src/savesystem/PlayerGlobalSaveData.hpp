#pragma once

#include "foundation/values/Moment.hpp"

#include <optional>
#include <vector>

namespace SaveSystem {

struct BiomeServiceSelectionData {
    int CurrentBiomeNumber = 0; // kingdoms count from 1; none is known yet
    int Moves = 0;              // by testers, who can finish a kingdom again
};
BOOST_DESCRIBE_STRUCT(BiomeServiceSelectionData, (), (CurrentBiomeNumber, Moves))

struct TutorialStageSaveData {
    int Id = 0; // the number of the StageId
    bool IsCompleted = false;
};
BOOST_DESCRIBE_STRUCT(TutorialStageSaveData, (), (Id, IsCompleted))

struct SoundsSaveData {
    bool SoundsIsMute = false;
    bool MusicIsMute = false;
};
BOOST_DESCRIBE_STRUCT(SoundsSaveData, (), (SoundsIsMute, MusicIsMute))

// The player's own stored object. Several services keep a field in it; what is none was never saved.
struct PlayerGlobalSaveData {
    static constexpr int NoBalanceVersion = -1;

    std::optional<BiomeServiceSelectionData> BiomeData;
    Foundation::Moment EnergyTimerStartTime;
    int CountCompletedGatesRobbery = 0;
    int CountAttacks = 0;
    std::optional<std::vector<TutorialStageSaveData>> TutorialStages;
    std::optional<SaveSystem::SoundsSaveData> SoundsSaveData;
    int BalanceVersion = NoBalanceVersion;
    int LuckyInBag = 0;
};
BOOST_DESCRIBE_STRUCT(PlayerGlobalSaveData, (),
                      (BiomeData, EnergyTimerStartTime, CountCompletedGatesRobbery, CountAttacks,
                       TutorialStages, SoundsSaveData, BalanceVersion, LuckyInBag))

}
