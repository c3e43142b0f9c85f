#pragma once

#include "engine/reflection/Describe.hpp"

namespace Features::GlobalEvents {

// The kind of a piece of timed content; also the key of what it adds to the blackjack screen. A new feature's
// kind needs no line here: Foundation::AddOwnName makes it known.
enum class ContentType {
    BuildMeta = 1,
    TimeOffer = 2,
    Tournament = 3,
    Achievements = 4,
    MagicNumber = 5,
    Plinko = 6,
    MiniSlot = 7,
    Bar = 8,
    Battler = 9,
    DuckHunt = 11,
    RewardPack = 12,
    HunterLeague = 14,
    KingdomBoom = 15,
    Collectable = 16,
    GateRobbery = 17,
    KingdomAdvancement = 50,
    GoldenMadness = 101,
    StampsFestival = 102,
    BigDeal = 103,
    BuildersRush = 104,
    OfferPack = 1000,
    OfferOnePlusTwo = 1001,
    OfferPickOne = 1002,
    OfferSnake = 1003,
    OfferPillar = 1004,
    OfferStarterPack = 1005,
    Restore = 1100,
    RewardCalendar = 1101,
    RewardCalendarTutorial = 1102,
    BotsNews = 1103,
    Rateus = 1104,
    TournamentRewards = 1105
};
BOOST_DESCRIBE_ENUM(ContentType, BuildMeta, TimeOffer, Tournament, Achievements, MagicNumber, Plinko,
                    MiniSlot, Bar, Battler, DuckHunt, RewardPack, HunterLeague, KingdomBoom, Collectable,
                    GateRobbery, KingdomAdvancement, GoldenMadness, StampsFestival, BigDeal, BuildersRush,
                    OfferPack, OfferOnePlusTwo, OfferPickOne, OfferSnake, OfferPillar, OfferStarterPack,
                    Restore, RewardCalendar, RewardCalendarTutorial, BotsNews, Rateus, TournamentRewards)

}
