#pragma once

#include "features/shop/ProductAmountedSaveData.hpp"
#include "rewards/model/RewardBase.hpp"

#include <map>

namespace Features::Plinko {

// A prize on the bar above the board.
struct PlinkoProgressRewardData {
    int RequiredScore = 0;
    Rewards::SharedReward Reward;
    bool IsCompleted = false;
    // The part of the bar at whose end it hangs.
    int IndexInBar = 0;
};
BOOST_DESCRIBE_STRUCT(PlinkoProgressRewardData, (), (RequiredScore, Reward, IsCompleted, IndexInBar))

// Something that the small bumpers give in turn.
struct BoostReward {
    Rewards::SharedReward Reward;
    bool IsActive = false;
    int IndexBoost = 0; // of the bumper that has it, while it is active
};
BOOST_DESCRIBE_STRUCT(BoostReward, (), (Reward, IsActive, IndexBoost))

// The last ball that was dropped. It is saved before it is paid, so that one whose flight was cut off falls
// again, and is never paid twice.
struct PlinkoDrop {
    int Number = 0;
    int Balls = 0; // none when it has landed
    int Target = 0;
    bool IsPaid = false;
};
BOOST_DESCRIBE_STRUCT(PlinkoDrop, (), (Number, Balls, Target, IsPaid))

struct PlinkoSaveData {
    static constexpr float FullElevator = 180, FullBoost = 360;

    // Of the run that the record belongs to.
    std::string ID;
    int AmountTickets = 0;
    float MainBonusViewArrowProgress = 280;
    float MainBonusViewSliderProgress = FullElevator;
    std::vector<BoostReward> BoostAllRewards;
    // How many prizes hang on the bar before the last one.
    int CountProgressRewardsViews = 0;
    std::vector<PlinkoProgressRewardData> ProgressRewards;
    int IndexBalance = 0; // the stage
    Rewards::RewardsList BagRewards;
    std::map<int, float> CurrentBoostProgressViewByIndexBoost{{0, FullBoost}, {1, FullBoost}};
    PlinkoDrop Drop;
    // How many rewards have left the bag; the next one's number.
    int GivenRewards = 0;
    // How often the small bumpers were charged again.
    int Charges = 0;
};
BOOST_DESCRIBE_STRUCT(PlinkoSaveData, (),
                      (ID, AmountTickets, MainBonusViewArrowProgress, MainBonusViewSliderProgress,
                       BoostAllRewards, CountProgressRewardsViews, ProgressRewards, IndexBalance, BagRewards,
                       CurrentBoostProgressViewByIndexBoost, Drop, GivenRewards, Charges))

struct PlinkoStorageData {
    Plinko::PlinkoSaveData PlinkoSaveData;
    std::vector<Shop::ProductAmountedSaveData> MiniShopProductsData;
};
BOOST_DESCRIBE_STRUCT(PlinkoStorageData, (), (PlinkoSaveData, MiniShopProductsData))
inline const std::string& RunOf(const PlinkoStorageData& data) { return data.PlinkoSaveData.ID; }

}
