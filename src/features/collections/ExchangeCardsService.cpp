#include "features/collections/ExchangeCardsService.hpp"

#include "foundation/values/CurrentTime.hpp"

#include <fmt/format.h>

namespace Features::Collections {

using namespace engine;
using Foundation::CurrentTime;

namespace {

constexpr TimeSpan timeOfLock = std::chrono::days(1);

}

std::vector<ExchangeCardsData> ExchangeCardsService::GetAllChests() const {
    return Balance::TableOf<ExchangeCardsContainer>(*_globalBalanceService).Get(_collectableId);
}

bool ExchangeCardsService::CanExchange(int index) const {
    return GetCrownsBalance() >= GetAllChests().at(std::size_t(index)).ExchangePrice && !LockedUntil(index);
}

int ExchangeCardsService::CountPossibleExchanges() const {
    int count = 0;
    for (int index = 0; index < int(GetAllChests().size()); ++index)
        count += CanExchange(index);
    return count;
}

std::optional<DateTime> ExchangeCardsService::LockedUntil(int index) const {
    for (const auto& lock : _runtimeData->Album.ExchangeCounterSaveData)
        if (const TimeSpan rest = lock.endTime.Earliest() - CurrentTime::Now();
            lock.index == index && rest > TimeSpan::zero() && rest <= timeOfLock) // or the clock was wrong
            return lock.endTime.Earliest();
    return std::nullopt;
}

bool ExchangeCardsService::Exchange(int index) {
    if (!CanExchange(index) || !_selection->IsEnough())
        return false;
    CollectableSaveData& album = _runtimeData->Album;
    const Rewards::MainRewardType chestType = GetAllChests().at(std::size_t(index)).RewardType;
    album.ExchangedChests.push_back({chestType, fmt::format("album-exchange-{}", album.CountExchanges)});
    for (CollectableCardModel* card : _selection->Cards())
        card->CountDuplicates -= std::exchange(card->SelectedDuplicates, 0);
    album.CountStars -= _selection->MaxCountStarsSelect();
    ++album.CountExchanges;
    Lock(index);
    _runtimeData->Save();
    HandOverChests();
    _analyticService->CollectableExchange(chestType);
    return true;
}

void ExchangeCardsService::HandOverChests() {
    const auto chests = std::exchange(_runtimeData->Album.ExchangedChests, {});
    for (const auto& [chestType, callId] : chests) {
        const Rewards::SharedReward chest = _chestDataService->GetChestReward(chestType);
        auto reason = Foundation::MetaDataCreator::Create("Exchange Chest Reward", chest);
        reason.CallId = callId;
        _giveoutRewardsService->AddReward(chest, reason);
    }
    if (!chests.empty())
        _runtimeData->Save();
}

void ExchangeCardsService::Lock(int index) {
    auto& locks = _runtimeData->Album.ExchangeCounterSaveData;
    std::erase_if(locks, [](const auto& lock) { return lock.endTime.Earliest() <= CurrentTime::Now(); });
    locks.push_back({CurrentTime::Now() + timeOfLock, index});
}

}
