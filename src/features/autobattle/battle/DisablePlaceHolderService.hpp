#pragma once

#include "engine/config/Config.hpp"
#include "features/autobattle/battle/AutoBattleRewardGiver.hpp"

#include <map>

namespace Features::AutoBattle {

struct AutoBattleBlockersConfig {
    static constexpr const char* FileName = "autobattle/Blockers";

    // Taps for each stage of a blocker's destruction; it begins with the last stage.
    std::vector<int> CountForDestroyStage{1, 1, 1};
};
BOOST_DESCRIBE_STRUCT(AutoBattleBlockersConfig, (), (CountForDestroyStage))

// What became of a tap on a blocker.
struct AutoBattleBlockerTap {
    bool IsHit = false; // there was one
    int Stage = 0;      // which its looks have to show now; 0 is the last
    bool IsStageOver = false;
    bool IsDestroyed = false;
    Rewards::SharedReward Reward; // what lay under it, if anything
};

// The card slots, which monsters block and the player frees.
class DisablePlaceHolderService final : public engine::Object {
public:
    static constexpr int SlotCount = 3;

    bool IsBlocked(int slot) const { return _saveLoadService->Battle().IsBlocked(slot); }
    std::vector<int> FreeSlots() const;
    AutoBattleBlockerTap TapToDestroyBlocker(int slot);

private:
    struct Remaining {
        int Stage;
        int Taps;
    };
    Remaining Whole() const;

    engine::Config<AutoBattleBlockersConfig> _config;
    std::map<int, Remaining> _remaining; // of the slots that were tapped
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
    engine::Inject<AutoBattleRewardGiver> _rewardGiver;
};

}
