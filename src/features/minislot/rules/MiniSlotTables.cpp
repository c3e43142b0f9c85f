#include "features/minislot/rules/MiniSlotTables.hpp"

#include "balance/RowsBy.hpp"

namespace Features::MiniSlot {

int MiniSlotProbabilitiesDataContainer::GetProbabilityByRewardType(bool hasLucky,
                                                                   MiniSlotRewardType type) const {
    const auto row = std::ranges::find_if(
        Rows(), [&](const auto& each) { return each.HasLucky == hasLucky && each.RewardType == type; });
    return row == Rows().end() ? 0 : int(row->Probabilities * 100);
}

std::vector<MiniSlotRewardsData> MiniSlotRewardsDataContainer::Get(int kingdomLevel) const {
    return Balance::RowsBy(Rows(), &MiniSlotRewardsData::KingdomLevel,
                           NearestBy(&MiniSlotRewardsData::KingdomLevel, kingdomLevel).KingdomLevel);
}

std::int64_t MiniSlotRewardsDataContainer::CountOf(int kingdomLevel, MiniSlotRewardType type) const {
    const auto rows = Get(kingdomLevel);
    const auto row = std::ranges::find(rows, type, &MiniSlotRewardsData::TypeReward);
    return row == rows.end() ? 0 : row->CountReward;
}

}
