#pragma once

#include "features/kingdom/IBiomeService.hpp"
#include "features/minislot/rules/MiniSlotResultLockerService.hpp"
#include "rewards/lucky/ILuckyService.hpp"

namespace Features::MiniSlot {

// Draws the symbol on which the reel stops.
class MiniSlotRandomRewardService final : public engine::Object {
public:
    MiniSlotRewardType GetRandomRewardIndex() const { return Draw(RewardDrops()); }
    // In the bonus game: no energy, and a golden joker in place of the joker.
    MiniSlotRewardType GetRandomBonusIndex() const;

private:
    struct RewardDrop {
        MiniSlotRewardType RewardType{};
        int DropPercentage = 0; // in hundredths
    };
    // Those of the player's kingdom and luck, and always a joker.
    std::vector<RewardDrop> RewardDrops() const;
    // Among all when each of them is locked.
    MiniSlotRewardType Draw(std::vector<RewardDrop> drops) const;

    engine::Inject<MiniSlotRuntimeDataService> _dataService;
    engine::Inject<MiniSlotResultLockerService> _locker;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<Rewards::ILuckyService> _luckyService;
};

}
