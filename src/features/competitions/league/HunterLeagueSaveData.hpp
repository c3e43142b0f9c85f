/*
 * Describes what the league stores of a run and how its open slots are filled. Quests and offers
 * lie in full lists with their own table rows, progress and claims. The slots are not stored: they
 * are pointers into those lists, found again by FillSlots after a load.
 */
#pragma once

#include "features/competitions/league/HunterLeagueTables.hpp"
#include "features/globalevents/GameContentEntityNotifyData.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::Competitions {

struct HunterLeagueRuntimeShopData {
    // Given once when the run starts. It is part of the claim's name, so it mustn't change later.
    int Index = 0;
    HunterLeagueShopData ShopData;
    bool IsClaimed = false; // bought
    Rewards::SharedReward Reward;
};
BOOST_DESCRIBE_STRUCT(HunterLeagueRuntimeShopData, (), (Index, ShopData, IsClaimed, Reward))

struct HunterLeagueRuntimeQuestData {
    int Index = 0;
    // Progress isn't capped, so it may go past the goal.
    int Progress = 0;
    HunterLeagueQuestData QuestData;
    bool IsClaimed = false;
    Rewards::RewardsList Rewards;

    bool CanClaim() const { return !IsClaimed && Progress >= QuestData.Goal; }
};
BOOST_DESCRIBE_STRUCT(HunterLeagueRuntimeQuestData, (), (Index, Progress, QuestData, IsClaimed, Rewards))

struct HunterLeagueSaveData {
    std::string LeagueId; // of the run that the record belongs to
    std::int64_t Points = 0;
    std::int64_t ExchangedPoints = 0; // that became coins
    std::vector<HunterLeagueRuntimeShopData> ShopData;
    std::vector<HunterLeagueRuntimeQuestData> QuestData;
    GlobalEvents::GameContentEntityNotifyData GameContentEntityNotifyData;
};
BOOST_DESCRIBE_STRUCT(HunterLeagueSaveData, (),
                      (LeagueId, Points, ExchangedPoints, ShopData, QuestData, GameContentEntityNotifyData))

struct HunterLeagueStorageData {
    Competitions::HunterLeagueSaveData HunterLeagueSaveData;
};
BOOST_DESCRIBE_STRUCT(HunterLeagueStorageData, (), (HunterLeagueSaveData))

// Gives each slot the next entry of the list that isn't claimed. What is left at the end stays, claimed as it
// is.
template <class Entry, std::size_t Count>
void FillSlots(std::vector<Entry>& list, std::array<Entry*, Count>& slots) {
    // An entry that is already in a slot is passed over, so no two slots share one.
    const auto next = [&](bool isClaimed) -> Entry* {
        for (Entry& entry : list)
            if (entry.IsClaimed == isClaimed && std::ranges::find(slots, &entry) == slots.end())
                return &entry;
        return nullptr;
    };
    for (Entry*& slot : slots) {
        // An open entry keeps its slot, so nothing moves under the player's finger.
        if (slot && !slot->IsClaimed)
            continue;
        Entry* entry = next(false);
        // Only an empty slot takes a claimed entry. With three offers and two slots, buying offer
        // 0 brings offer 2 into its slot; buying offer 1 then finds none, and offer 1 stays.
        if (!entry && !slot)
            entry = next(true);
        if (entry)
            slot = entry;
    }
}

}
