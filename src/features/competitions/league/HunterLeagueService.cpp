/*
 * Keeps the rules of the league's points: progress makes quests claimable, claims add points,
 * purchases take them, and the rest is exchanged at the end. The record has to be read before
 * Initialize, which begins it anew for an unknown run and fills the slots. Slots point into the
 * record's lists, so those lists keep their size from then on. Rewards other than league points go
 * to the giveout queue, and changes of the points go through AddPoints, which tells listeners and
 * saves.
 */
#include "features/competitions/league/HunterLeagueService.hpp"

#include "foundation/tasks/Tolerate.hpp"

#include <fmt/format.h>

namespace Features::Competitions {

using namespace engine;

void HunterLeagueService::Initialize(const GlobalEvents::EventCalendarData& run,
                                     const std::vector<HunterLeagueShopData>& shop,
                                     const std::vector<HunterLeagueQuestData>& quests) {
    if (!Knows(run)) {
        // The whole record is replaced, so points and claims of an earlier run don't carry over.
        _saveData = {.LeagueId = GenerateId(run)};
        StartAnew(shop, quests);
        _saveLoadService->Save();
    }
    for (Offer& offer : _saveData.ShopData)
        _rewardTypeExtensions->Refresh(offer.Reward);
    // Erasing moves the entries of the list, so it has to be done before the slots point at them.
    LeaveOutUnknownQuests();
    FillSlots(_saveData.QuestData, _quests);
    FillSlots(_saveData.ShopData, _offers);
    UpdateQuestAvailable();
    _subscriptions += _questService->QuestUpdate().Subscribe(
        [this](Progression::QuestType type, int progress) { HandleProgress(type, progress); });
}

void HunterLeagueService::StartAnew(const std::vector<HunterLeagueShopData>& shop,
                                    const std::vector<HunterLeagueQuestData>& quests) {
    for (const HunterLeagueShopData& row : shop)
        _saveData.ShopData.push_back(
            {.Index = int(_saveData.ShopData.size()),
             .ShopData = row,
             .Reward = _rewardTypeExtensions->CreateReward(row.RewardType, row.RewardValue)});
    for (const HunterLeagueQuestData& row : quests) {
        Quest quest{.Index = int(_saveData.QuestData.size()), .QuestData = row};
        // A quest has up to two rewards; one that can't be created is left out.
        for (const auto& [type, value] : {std::pair(row.FirstRewardType, row.FirstRewardValue),
                                          std::pair(row.SecondRewardType, row.SecondRewardValue)})
            if (auto reward = _rewardTypeExtensions->CreateReward(type, value)) {
                // This happens once, at the start of the run, and the result is saved with the
                // quest. Offers aren't multiplied.
                _biomeMultiplierService->MultiplyGameRewards(reward);
                quest.Rewards.push_back(std::move(reward));
            }
        _saveData.QuestData.push_back(std::move(quest));
    }
}

// Claims have a quest's own index in their names, so that of the others stays.
void HunterLeagueService::LeaveOutUnknownQuests() {
    // The description is made only as a test, since the panel has to ask for the same one.
    std::erase_if(_saveData.QuestData, [this](const Quest& quest) {
        return !Foundation::Tolerate<Log::HunterLeague>("A quest is left out:", [&] {
            _questService->GetQuestDescription(quest.QuestData.QuestType, quest.QuestData.Goal);
        });
    });
}

// The count is negative for a purchase or an exchange. Nothing here stops the total from going
// below zero, so callers check first.
Task<> HunterLeagueService::AddPoints(std::int64_t count) {
    _saveData.Points += count;
    Changed.Raise();
    return _saveLoadService->Save();
}

// Progress is an amount to add, and each open quest of the type gets all of it: with 2 more,
// quests at 3 of 5 and 0 of 10 come to 5 and 2. Quests that wait for a slot get nothing.
void HunterLeagueService::HandleProgress(Progression::QuestType type, int progress) {
    bool isWanted = false;
    for (Quest* quest : _quests)
        if (quest && quest->QuestData.QuestType == type) {
            quest->Progress += progress;
            isWanted = true;
        }
    if (!isWanted)
        return;
    // Listeners of Changed read this flag, so it is renewed before they are told.
    UpdateQuestAvailable();
    Changed.Raise();
    _saveLoadService->Save();
}

void HunterLeagueService::UpdateQuestAvailable() {
    _questAvailable =
        std::ranges::any_of(_quests, [](const Quest* quest) { return quest && quest->CanClaim(); });
}

// Each price is compared with the whole total: with 50 points, offers at 30 and 40 count as 2,
// though the player can pay for only one.
int HunterLeagueService::AvailableElementsToBuy() const {
    return int(std::ranges::count_if(
        _offers, [this](const Offer* offer) { return offer && offer->ShopData.Price <= Points(); }));
}

void HunterLeagueService::CompleteQuest(Quest& quest) {
    if (!quest.CanClaim())
        return;
    std::int64_t points = 0;
    for (const Rewards::SharedReward& reward : quest.Rewards)
        if (dynamic_cast<const Rewards::HunterLeagueReward*>(reward.get()))
            points += reward->Value();
        else
            Queue(reward, "Hunter league quest", fmt::format("quest {}", quest.Index));
    // FillSlots replaces only claimed entries, so the mark comes first. AddPoints then saves both,
    // even when the quest brought 0 points.
    quest.IsClaimed = true;
    FillSlots(_saveData.QuestData, _quests);
    AddPoints(points);
}

void HunterLeagueService::Buy(Offer& offer) {
    if (!CanBuy(offer))
        return;
    Queue(offer.Reward, "Hunter league Shop", fmt::format("offer {}", offer.Index));
    // The reward is queued and the offer marked before AddPoints takes the price and saves.
    offer.IsClaimed = true;
    FillSlots(_saveData.ShopData, _offers);
    AddPoints(-offer.ShopData.Price);
}

Task<> HunterLeagueService::PayRest() {
    // The loop goes through the stored list and not the slots, so it works without Initialize too.
    // CompleteQuest passes over those that aren't done.
    for (Quest& quest : _saveData.QuestData)
        CompleteQuest(quest);
    const std::int64_t points = _saveData.Points;
    if (points <= 0)
        return _saveLoadService->Save();
    // The running sum gives each exchange a name of its own: 300 exchanged before and 120 now make
    // "points up to 420".
    _saveData.ExchangedPoints += points;
    Queue(_equalityService->Swap(Rewards::HunterLeagueReward(points)), "Hunter league points",
          fmt::format("points up to {}", _saveData.ExchangedPoints));
    return AddPoints(-points);
}

void HunterLeagueService::Queue(const Rewards::SharedReward& reward, const char* source,
                                const std::string& claim) {
    auto reason = Foundation::MetaDataCreator::Create(source);
    // Run and claim together make the id, so equal indices in two runs don't clash.
    reason.CallId = fmt::format("league {} {}", _saveData.LeagueId, claim);
    _giveoutRewardsService->AddReward(reward, reason);
}

Task<> HunterLeagueService::ConfirmOpenWindow() {
    // The flag is set before the wait, and only the first opening saves.
    if (!std::exchange(_saveData.GameContentEntityNotifyData.FirstTimeOpenedWindow, true))
        co_await _saveLoadService->Save();
}

}
