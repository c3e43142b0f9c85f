/*
 * Names the groups under which sounds are registered and looked up, and lists them for reflection.
 */
#pragma once

#include "engine/reflection/Describe.hpp"

#include <boost/describe/enum.hpp>

namespace Presentation {

// The sounds of one feature come and go together.
enum class SoundsGroupName {
    MainGameplay = 0,
    BiomeAttack = 1,
    BuildingMeta = 2,
    PlinkoEventMode = 3,
    GateRobberyGameMode = 4,
    RoyalHuntGameMode = 5,
    MiniSlotGameMode = 6,
    Achievements = 7,
    KingdomAdvancement = 8,
    AutoBattle = 9,
    BotsAttack = 10,
    BlackJack = 11,
    DailyCalendar = 12,
    Tournament = 13,
    KingdomBoom = 14,
    MagicNumber = 15,
    EventBar = 16,
    // The loading groups are keys of their own, apart from the run of 0 to 16: BiomeAttackLoading
    // can be found while BiomeAttack isn't there.
    BiomeAttackLoading = 100,
    GateRobberyLoading = 101,
    RoyalHuntLoading = 102
};
// A new value has to be listed here too: reflection knows only these names, and the storage's log
// lines get theirs through NameOf.
BOOST_DESCRIBE_ENUM(SoundsGroupName, MainGameplay, BiomeAttack, BuildingMeta, PlinkoEventMode,
                    GateRobberyGameMode, RoyalHuntGameMode, MiniSlotGameMode, Achievements,
                    KingdomAdvancement, AutoBattle, BotsAttack, BlackJack, DailyCalendar, Tournament,
                    KingdomBoom, MagicNumber, EventBar, BiomeAttackLoading, GateRobberyLoading,
                    RoyalHuntLoading)

}
