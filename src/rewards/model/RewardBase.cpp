#include "rewards/model/RewardBase.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/reflection/Json.hpp"
#include "logging/Log.hpp"
#include "rewards/model/RewardClasses.hpp"
#include "rewards/model/UnreadReward.hpp"

namespace Rewards {

namespace {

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

namespace {

thread_local bool isInsideReward = false;

Rewards::SharedReward ReadReward(const Json& json) {
    // Older records have the kind under "Class".
    const std::string name =
        json.at(json.contains("BreedReward") ? "BreedReward" : "Class").get<std::string>();
    Rewards::SharedReward reward = Rewards::RewardClasses::Make(name);
    if (!reward)
        throw JsonError("There is no reward of class " + name);
    ReadJson(json, dynamic_cast<void*>(reward.get()), reward->Class());
    const auto* booster = dynamic_cast<const Rewards::BoosterReward*>(reward.get());
    if (booster && !IsDefined(booster->BoosterType))
        throw JsonError("There is no booster " + NameOf(booster->BoosterType));
    auto* chest = dynamic_cast<Rewards::ChestReward*>(reward.get());
    if (chest && !IsChest(chest->ChestType)) { // only a look: what it holds was drawn long ago
        Log::Rewards::Error("There is no chest {}, it looks like a gift", NameOf(chest->ChestType));
        chest->ChestType = Rewards::MainRewardType::Gift_chest;
    }
    return reward;
}

}

void JsonForm<Rewards::SharedReward>::Write(const Rewards::SharedReward& reward, Json& json) {
    if (!reward) {
        json = nullptr;
        return;
    }
    if (const auto* unread = dynamic_cast<const Rewards::UnreadReward*>(reward.get())) {
        json = ParseJson(unread->Text);
        return;
    }
    json["BreedReward"] = reward->BreedReward();
    Json fields;
    WriteJson(dynamic_cast<const void*>(reward.get()), reward->Class(), fields);
    json.update(fields);
}

// One that can't be read must not take the rest of the player's save with it. A chest with such a reward is
// kept whole, so that nothing of it is given twice.
void JsonForm<Rewards::SharedReward>::Read(Rewards::SharedReward& reward, const Json& json) {
    reward = nullptr;
    if (json.is_null())
        return;
    const bool isInside = std::exchange(isInsideReward, true);
    const AtEnd left([isInside] { isInsideReward = isInside; });
    try {
        reward = ReadReward(json);
    } catch (const std::exception& error) {
        if (isInside)
            throw;
        auto unread = std::make_shared<Rewards::UnreadReward>();
        unread->Text = json.dump();
        Log::Rewards::Error("A reward can't be read, its text is kept: {}: {}", error.what(), unread->Text);
        reward = std::move(unread);
    }
}

}
