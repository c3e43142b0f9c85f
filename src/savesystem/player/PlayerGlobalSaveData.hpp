#pragma once

#include "engine/time/DateTime.hpp"

#include <vector>

namespace SaveSystem {

struct BiomeServiceSelectionData {
    int CurrentBiomeNumber = 1;
};
BOOST_DESCRIBE_STRUCT(BiomeServiceSelectionData, (), (CurrentBiomeNumber))

struct TutorialStage {
    int Id = 0;
    bool IsCompleted = false;
};
BOOST_DESCRIBE_STRUCT(TutorialStage, (), (Id, IsCompleted))

struct SoundsSaveData {
    bool SoundsIsMute = false;
    bool MusicIsMute = false;
};
BOOST_DESCRIBE_STRUCT(SoundsSaveData, (), (SoundsIsMute, MusicIsMute))

// The player's own stored object. Each field belongs to one feature, which reads it when the object is loaded
// and writes it back at every save.
struct PlayerGlobalSaveData {
    std::optional<BiomeServiceSelectionData> BiomeData;
    engine::DateTime EnergyTimerStartTime; // when the running refill ends, in spite of its name
    int CountCompletedGatesRobbery = 0;
    int CountAttacks = 0;
    std::vector<TutorialStage> TutorialStages;
    std::optional<SaveSystem::SoundsSaveData> SoundsSaveData;
    int BalanceVersion = -1;
    int LuckyInBag = 0;
};
BOOST_DESCRIBE_STRUCT(PlayerGlobalSaveData, (),
                      (BiomeData, EnergyTimerStartTime, CountCompletedGatesRobbery, CountAttacks,
                       TutorialStages, SoundsSaveData, BalanceVersion, LuckyInBag))

}
