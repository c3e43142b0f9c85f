#pragma once

#include "boot/IAnalyticService.hpp"
#include "features/collections/CollectableNetworkRewardSpawner.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"

#include <optional>

namespace Features::Collections {

// How many of some cards the player has.
struct CardsProgress {
    int Opened = 0;
    int All = 0;
    bool IsComplete() const { return Opened >= All; }
};

// The rules of the album: how cards come into it, and what complete sets and books give. A reward is queued
// before its claim is saved, under the claim's own id, so it is paid once whenever the game ends.
class CollectableService final : public engine::Object {
public:
    // When the record was loaded. An album of another name begins anew; what was complete in the one before
    // is paid, and its spare cards keep their worth.
    void Open(const std::string& albumId);
    CardsProgress GetProgress(int indexSet) const;
    CardsProgress GetBookProgress() const;
    int CountNewCards(int indexSet) const;

    // The first complete set whose reward was not claimed; none when no set waits.
    std::optional<int> FindCompleteSet() const;
    bool HasCompleteAnySet() const { return FindCompleteSet().has_value(); }
    // While a set waits, the book does too: claiming it empties the album.
    bool HasCompleteBook() const;
    Rewards::RewardsList ClaimSet(int indexSet);
    // The first book starts anew; a second one stays complete.
    Rewards::RewardsList ClaimBook();

    // True for the card's first copy. Others are worth its stars. The caller saves the album.
    bool AddCard(CollectableCardModel& card);

private:
    void Claim(const Rewards::RewardsList& rewards, std::string source, const std::string& claim);
    Rewards::RewardsList ClaimBookReward();
    void StartNewBook();
    void EndAlbum();

    engine::Inject<CollectableRuntimeDataService> _runtimeData;
    engine::Inject<CollectableNetworkRewardSpawner> _rewardSpawner;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
};

}
