#include "features/collections/CollectableService.hpp"

#include "logging/Log.hpp"

#include <algorithm>

namespace Features::Collections {

using Rewards::RewardsList;

namespace {

CardsProgress ProgressOf(const std::vector<CollectableCardModel*>& cards) {
    return {int(std::ranges::count_if(cards, &CollectableCardModel::IsOpened)), int(cards.size())};
}

}

CardsProgress CollectableService::GetProgress(int indexSet) const {
    return ProgressOf(_runtimeData->CardsOf(indexSet));
}

CardsProgress CollectableService::GetBookProgress() const { return ProgressOf(_runtimeData->Cards()); }

int CollectableService::CountNewCards(int indexSet) const {
    return int(std::ranges::count_if(_runtimeData->CardsOf(indexSet), &CollectableCardModel::IsNew));
}

std::optional<int> CollectableService::FindCompleteSet() const {
    for (int indexSet = 0; indexSet < _runtimeData->TotalSets(); ++indexSet)
        if (!_runtimeData->Album.CompleteSetsRewards[indexSet] && GetProgress(indexSet).IsComplete()) {
            Log::Collectable::Debug("{} Set is complete!", indexSet);
            return indexSet;
        }
    return std::nullopt;
}

bool CollectableService::HasCompleteBook() const {
    return !_runtimeData->Album.CompletedAllSetsReward && GetBookProgress().IsComplete() &&
           !HasCompleteAnySet();
}

RewardsList CollectableService::ClaimSet(int indexSet) {
    const RewardsList rewards = _rewardSpawner->GetCollectionReward(indexSet);
    Claim(rewards, "Complete Collectable Set Rewards", fmt::format("set-{}", indexSet));
    _runtimeData->Album.CompleteSetsRewards[indexSet] = true;
    _runtimeData->Save();
    return rewards;
}

RewardsList CollectableService::ClaimBook() {
    const RewardsList rewards = _rewardSpawner->GetBookReward();
    Claim(rewards, "Complete Collectable Book Rewards", "book");
    _analyticService->CollectableAllCardsCollected();
    if (_runtimeData->Album.IsNewGame)
        _runtimeData->Album.CompletedAllSetsReward = true;
    else
        StartNewBook();
    _runtimeData->Save();
    return rewards;
}

void CollectableService::Claim(const RewardsList& rewards, std::string source, const std::string& claim) {
    auto reason = Foundation::MetaDataCreator::Create(std::move(source), rewards);
    reason.CallId = fmt::format("album-{}-{}", _runtimeData->Album.IsNewGame ? 2 : 1, claim);
    _giveoutRewardsService->AddReward(rewards, reason);
}

void CollectableService::StartNewBook() {
    for (CollectableCardModel* card : _runtimeData->Cards()) {
        card->IsOpened = false;
        card->IsNew = false;
        card->CountDuplicates = 0;
    }
    for (auto& [indexSet, isClaimed] : _runtimeData->Album.CompleteSetsRewards)
        isClaimed = false;
    _runtimeData->Album.IsNewGame = true;
}

bool CollectableService::AddCard(CollectableCardModel& card) {
    if (card.IsOpened) {
        ++card.CountDuplicates;
        _runtimeData->Album.CountStars += card.CountStars;
        _analyticService->CollectableAddDuplicate(card);
        return false;
    }
    card.IsOpened = card.IsNew = true;
    _analyticService->CollectableOpenCard(card);
    return true;
}

}
