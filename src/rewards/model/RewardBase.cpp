#include "rewards/model/RewardBase.hpp"

#include "engine/reflection/Json.hpp"

#include <map>

namespace Rewards {

namespace {

using Make = SharedReward (*)();

template <class... Classes>
std::map<std::string_view, Make> MakersOf() {
    return {{engine::TypeOf<Classes>().Name, [] -> SharedReward { return std::make_shared<Classes>(); }}...};
}

const std::map<std::string_view, Make> rewardClasses =
    MakersOf<MoneyReward, BlackJackReward, DuckHuntMoneyReward, EnergyReward, ShieldsReward, EventReward,
             FoldReward, CrownReward, HunterLeagueReward, AchievementMedalReward, CardReward, ChestReward,
             BundleReward, GameModeReward, BoosterReward, EmptyReward>();

template <class Reward>
std::shared_ptr<Reward> WithOwnRewards(const Reward& reward, RewardsList Reward::*inner) {
    auto copy = std::make_shared<Reward>(reward);
    (*copy).*inner = CopyOf(reward.*inner);
    return copy;
}

}

RewardsList CopyOf(const RewardsList& rewards) {
    RewardsList copies;
    for (const SharedReward& reward : rewards)
        copies.push_back(reward ? reward->Copy() : nullptr);
    return copies;
}

SharedReward ChestReward::Copy() const { return WithOwnRewards(*this, &ChestReward::rewards); }
SharedReward BundleReward::Copy() const { return WithOwnRewards(*this, &BundleReward::Rewards); }

}

namespace engine {

void JsonForm<Rewards::SharedReward>::Write(const Rewards::SharedReward& reward, Json& json) {
    if (!reward) {
        json = nullptr;
        return;
    }
    json["BreedReward"] = reward->BreedReward();
    Json fields;
    WriteJson(dynamic_cast<const void*>(reward.get()), reward->Class(), fields);
    json.update(fields);
}

void JsonForm<Rewards::SharedReward>::Read(Rewards::SharedReward& reward, const Json& json) {
    reward = nullptr;
    if (json.is_null())
        return;
    // Older records have the kind under "Class".
    const std::string name = json.at(json.contains("BreedReward") ? "BreedReward" : "Class").get<std::string>();
    const auto found = Rewards::rewardClasses.find(name);
    if (found == Rewards::rewardClasses.end())
        throw JsonError("There is no reward of class " + name);
    reward = found->second();
    ReadJson(json, dynamic_cast<void*>(reward.get()), reward->Class());
}

}
