#include "rewards/model/RewardClasses.hpp"

#include <map>

namespace Rewards {

namespace {

struct KnownClass {
    SharedReward (*Make)() = nullptr;
    const char* Picture = nullptr;
};
using KnownClasses = std::map<std::string_view, KnownClass>;

template <class... Classes>
KnownClasses Usual() {
    return {
        {engine::TypeOf<Classes>().Name, {[] -> SharedReward { return std::make_shared<Classes>(); }}}...};
}

KnownClasses& Known() {
    static KnownClasses known =
        Usual<MoneyReward, BlackJackReward, DuckHuntMoneyReward, EnergyReward, ShieldsReward, EventReward,
              FoldReward, CrownReward, HunterLeagueReward, AchievementMedalReward, CardReward, ChestReward,
              BundleReward, GameModeReward, BoosterReward, EmptyReward>();
    return known;
}

const KnownClass& Find(std::string_view name) {
    static const KnownClass none;
    const auto known = Known().find(name);
    return known == Known().end() ? none : known->second;
}

}

void RewardClasses::Add(std::string_view name, Maker make, const char* picture) {
    Known().insert_or_assign(name, KnownClass{make, picture});
}

SharedReward RewardClasses::Make(std::string_view name) {
    const auto make = Find(name).Make;
    return make ? make() : nullptr;
}

const char* RewardClasses::PictureOf(std::string_view name) { return Find(name).Picture; }

}
