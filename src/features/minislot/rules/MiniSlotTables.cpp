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
    int nearest = 0;
    for (const MiniSlotRewardsData& row : Rows())
        if (row.KingdomLevel <= kingdomLevel)
            nearest = std::max(nearest, row.KingdomLevel);
    return Balance::RowsBy(Rows(), &MiniSlotRewardsData::KingdomLevel, nearest);
}

std::int64_t MiniSlotRewardsDataContainer::CountOf(int kingdomLevel, MiniSlotRewardType type) const {
    const auto rows = Get(kingdomLevel);
    const auto row = std::ranges::find(rows, type, &MiniSlotRewardsData::TypeReward);
    return row == rows.end() ? 0 : row->CountReward;
}

}
