#include "features/autobattle/battle/DisablePlaceHolderService.hpp"

namespace Features::AutoBattle {

std::vector<int> DisablePlaceHolderService::FreeSlots() const {
    std::vector<int> slots;
    for (int slot = 0; slot < SlotCount; ++slot)
        if (!IsBlocked(slot))
            slots.push_back(slot);
    return slots;
}

DisablePlaceHolderService::Remaining DisablePlaceHolderService::Whole() const {
    const auto& stages = _config->CountForDestroyStage;
    return {int(stages.size()) - 1, stages.back()};
}

AutoBattleBlockerTap DisablePlaceHolderService::TapToDestroyBlocker(int slot) {
    if (!IsBlocked(slot))
        return {};
    Remaining& remaining = _remaining.try_emplace(slot, Whole()).first->second;
    AutoBattleBlockerTap tap{.IsHit = true, .Stage = remaining.Stage};
    if (--remaining.Taps > 0)
        return tap;
    tap.IsStageOver = true;
    if (remaining.Stage > 0) {
        --remaining.Stage;
        remaining.Taps = _config->CountForDestroyStage[remaining.Stage];
        return tap;
    }
    tap.IsDestroyed = true;
    _remaining.erase(slot);
    AutoBattleSaveData& battle = _saveLoadService->Battle();
    std::erase(battle.BlockersIndexes, slot);
    ++battle.IndexRewardBlocker;
    tap.Reward = _rewardGiver->GiveFromChain();
    _saveLoadService->Save();
    return tap;
}

}
