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

void CollectableService::Open(const std::string& albumId) {
    std::string& last = _runtimeData->Album.AlbumId;
    if (!last.empty() && last != albumId)
        EndAlbum();
    last = albumId;
    _runtimeData->LayOverBook();
    _runtimeData->Save();
}

void CollectableService::EndAlbum() {
    CollectableSaveData& album = _runtimeData->Album;
    bool isBookComplete = !album.CompletedAllSetsReward;
    for (const auto& [indexSet, cards] : album.CardsModels) { // as they were then
        const bool isComplete = std::ranges::all_of(cards, &CollectableCardModel::IsOpened);
        if (isComplete && !album.CompleteSetsRewards[indexSet])
            ClaimSet(indexSet);
        isBookComplete &= isComplete;
    }
    if (isBookComplete && !album.CardsModels.empty())
        ClaimBookReward();
    album.CardsModels.clear();
    album.CompleteSetsRewards.clear();
    album.CompletedAllSetsReward = album.IsNewGame = false;
    ++album.FormerAlbums;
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

RewardsList CollectableService::ClaimBookReward() {
    const RewardsList rewards = _rewardSpawner->GetBookReward();
    Claim(rewards, "Complete Collectable Book Rewards", "book");
    _analyticService->CollectableAllCardsCollected();
    return rewards;
}

RewardsList CollectableService::ClaimBook() {
    const RewardsList rewards = ClaimBookReward();
    if (_runtimeData->Album.IsNewGame)
        _runtimeData->Album.CompletedAllSetsReward = true;
    else
        StartNewBook();
    _runtimeData->Save();
    return rewards;
}

void CollectableService::Claim(const RewardsList& rewards, std::string source, const std::string& claim) {
    auto reason = Foundation::MetaDataCreator::Create(std::move(source), rewards);
    const CollectableSaveData& album = _runtimeData->Album;
    const int book = 2 * album.FormerAlbums + (album.IsNewGame ? 2 : 1); // each album has two
    reason.CallId = fmt::format("album-{}-{}", book, claim);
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
    _runtimeData->UpdateCounters().Raise();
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
