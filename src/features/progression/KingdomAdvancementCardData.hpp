/*
 * Holds one level of one feature as data, with the crowns that it needs, its bonus and two flags
 * of how far the player has come with it.
 */
#pragma once

#include "rewards/kinds/MainRewardType.hpp"

#include <string>

namespace Features::Progression {

// What a card of the kingdom's advancement raises or opens. The numbers stand in stored data.
enum class KingdomAdvancementCardType : std::int32_t {
    None = 0,
    Royal_hunt = 2,
    Shield_capacity = 3,
    Energy_capacity = 4,
    Bet = 6,
    Auto_play = 7,
    Daily_tasks = 9,
    Raids = 10,
    Attack = 11,
    WinCombo = 12,
};
// NameOf of these values goes into the CallId of a card's bonus, so a renamed one changes the id
// under which it is queued.
BOOST_DESCRIBE_ENUM(KingdomAdvancementCardType, None, Royal_hunt, Shield_capacity, Energy_capacity, Bet,
                    Auto_play, Daily_tasks, Raids, Attack, WinCombo)

struct KingdomAdvancementCardData {
    KingdomAdvancementCardType Type{};
    int Goal = 0; // crowns
    int Level = 0;
    std::string Name;
    Rewards::MainRewardType RewardType{};
    int CountReward = 0;
    bool IsClaimed = false;
    bool WasShowed = false;

    void Claim();
};
BOOST_DESCRIBE_STRUCT(KingdomAdvancementCardData, (),
                      (Type, Goal, Level, Name, RewardType, CountReward, IsClaimed, WasShowed))

}
