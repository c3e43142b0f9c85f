#include "rewards/giveout/RewardsStorage.hpp"

#include "engine/base/AtEnd.hpp"
#include "logging/Log.hpp"
#include "rewards/model/UnreadReward.hpp"

#include <algorithm>
#include <random>

namespace Rewards {

using namespace engine;
using Foundation::MetaData;

namespace {

std::string NewClaimId() {
    static std::random_device device;
    return fmt::format("reward-{:08x}{:08x}{:08x}", device(), device(), device());
}

bool IsUnread(const SharedReward& reward) {
    return dynamic_cast<const UnreadReward*>(reward.get()) != nullptr;
}

bool CanBeReadBack(const SharedReward& reward) {
    return !IsUnread(FromJsonText<SharedReward>(ToJsonText(reward)));
}

}

void RewardsStorage::AddReward(const SharedReward& reward, const MetaData& metaData) {
    AddReward(RewardsList{reward}, metaData);
}

void RewardsStorage::AddReward(const RewardsList& rewards, const MetaData& metaData) {
    MetaData reason = metaData;
    if (reason.CallId.empty())
        reason.CallId = NewClaimId();
    int count = 0;
    for (const SharedReward& reward : rewards)
        Queue(reward, reason, count);
    _saveLoadService->Save();
}

void RewardsStorage::Queue(const SharedReward& reward, const MetaData& reason, int& count) {
    if (const auto* bundle = dynamic_cast<const BundleReward*>(reward.get())) {
        for (const SharedReward& inner : bundle->Rewards)
            Queue(inner, reason, count);
        return;
    }
    StorageRewardData entry{reward, reason};
    entry.MetaData.CallId += fmt::format("-{}", ++count);
    if (!reward || IsQueued(entry))
        return;
    if (IsUnread(reward)) // out of a feature's own save
        _unread.push_back(std::move(entry));
    else if (CanBeReadBack(reward))
        _allRewards.push_back(std::move(entry));
    else
        Log::Rewards::Error("{} is refused, since RewardClasses doesn't know all of it",
                            reward->Class().Name);
}

bool RewardsStorage::IsQueued(const StorageRewardData& entry) const {
    const auto isIn = [&entry](const RewardsGroup& rewards) {
        return std::ranges::count(rewards, entry) > 0;
    };
    return isIn(_allRewards) || isIn(_taken) || isIn(_unread);
}

RewardsGroup RewardsStorage::TakeRewards(const std::string& callId) {
    const auto wanted =
        std::ranges::stable_partition(_allRewards, [ofCall = callId + "-"](const StorageRewardData& entry) {
            return !entry.MetaData.CallId.starts_with(ofCall);
        });
    return Take(wanted.begin());
}

RewardsGroup RewardsStorage::Take(RewardsGroup::iterator first) {
    RewardsGroup rewards;
    bool isExchanged = false;
    for (auto entry = first; entry != _allRewards.end(); ++entry) {
        if (!_rewardTypeExtensions->Refresh(entry->Reward)) { // given now, it would be over at once
            _unread.push_back(*entry);
            continue;
        }
        try {
            entry->IsExchanged |= Exchange(entry->Reward);
            isExchanged |= entry->IsExchanged;
        } catch (const std::exception& error) {
            Log::Rewards::Error("{} is given as it is: {}", entry->Reward->Class().Name, error.what());
        }
        rewards.push_back(*entry);
    }
    std::ranges::copy(rewards, std::back_inserter(_taken));
    _allRewards.erase(first, _allRewards.end());
    if (isExchanged)
        _saveLoadService->Save(); // before it is paid, so that each later attempt pays the same
    return rewards;
}

// The event that takes a currency may have ended since it was earned. Swords wait for the next one, unless they
// were paid for. From here on, what the player is shown is what he gets, whatever begins or ends meanwhile.
bool RewardsStorage::Exchange(SharedReward& reward) const {
    const auto* currency = dynamic_cast<const EventReward*>(reward.get());
    const auto* swords = dynamic_cast<const FoldReward*>(reward.get());
    if (currency && !_wallet->EventAccount())
        reward = _equalityService->Swap(*currency);
    else if (swords && swords->PaidCoins > 0 && !_wallet->HasFoldEvent())
        reward = std::make_shared<MoneyReward>(swords->PaidCoins);
    else
        return false;
    return true;
}

void RewardsStorage::GroupRewardsBy(std::size_t count, const std::string& callId) {
    for (StorageRewardData& entry : callId.empty() ? TakeRewards() : TakeRewards(callId)) {
        if (_groups.empty() || _groups.back().size() >= count)
            _groups.emplace_back();
        _groups.back().push_back(std::move(entry));
    }
}

RewardsGroup RewardsStorage::TakeFromGroup(IsWanted isWanted) {
    RewardsGroup& group = _groups.front();
    const auto isLeft = [isWanted](const StorageRewardData& entry) { return !isWanted(entry.Reward); };
    const auto wanted = std::ranges::stable_partition(group, isLeft);
    RewardsGroup taken(std::make_move_iterator(wanted.begin()), std::make_move_iterator(wanted.end()));
    group.erase(wanted.begin(), wanted.end());
    return taken;
}

void RewardsStorage::ReturnReward(StorageRewardData entry) {
    std::erase(_taken, entry);
    _allRewards.push_back(std::move(entry));
}

void RewardsStorage::Forget(const StorageRewardData& entry) {
    std::erase(_taken, entry);
    SaveSoon();
}

// Many are paid at once, and a payment that is still in the save does no harm.
Task<> RewardsStorage::SaveSoon() {
    _isChanged = true;
    if (std::exchange(_isSaving, true))
        co_return;
    const AtEnd saved([this] { _isSaving = false; });
    while (std::exchange(_isChanged, false))
        co_await _saveLoadService->Save();
}

RewardsList RewardsStorage::GetRewards() const {
    RewardsList rewards;
    for (const StorageRewardData& entry : _allRewards)
        rewards.push_back(entry.Reward);
    return rewards;
}

void RewardsStorage::ReadSave(const GiveoutSaveData* data) {
    std::erase_if(_allRewards, &StorageRewardData::IsFromEarlierRun);
    std::erase_if(_unread, &StorageRewardData::IsFromEarlierRun);
    if (!data)
        return;
    for (StorageRewardData entry : data->Unpaid) {
        int count = 0;
        entry.IsFromEarlierRun = true;
        if (IsUnread(entry.Reward))
            _unread.push_back(std::move(entry));
        else if (dynamic_cast<const BundleReward*>(entry.Reward.get())) // an earlier version couldn't read it
            Queue(entry.Reward, entry.MetaData, count);
        else if (entry.Reward) // an earlier version could save none
            _allRewards.push_back(std::move(entry));
    }
}

void RewardsStorage::WriteSave(GiveoutSaveData& saveData) {
    saveData.Unpaid = _taken;
    std::ranges::copy(_allRewards, std::back_inserter(saveData.Unpaid));
    std::ranges::copy(_unread, std::back_inserter(saveData.Unpaid));
}

}
