#include "features/progression/achievements/AchievementsService.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "tools/api/SimulationCustomData.hpp"

#include <algorithm>
#include <fmt/format.h>

namespace Features::Progression {

using namespace engine;
using Rewards::AchievementMedalReward;
using Rewards::RewardsList;
using Rewards::SharedReward;

void AchievementsService::Construct(std::vector<AchievementProgressData> progressData,
                                    std::vector<AchievementQuestsData> questsData) {
    _progressData = std::move(progressData);
    _questsData = std::move(questsData);
    std::ranges::stable_sort(_progressData, {}, &AchievementProgressData::RewardNumber);
}

Task<> AchievementsService::Initialize(int day) {
    _subscriptions += _questService->QuestUpdate().Subscribe(
        [this](QuestType type, int progressIncrease) { HandleProgressQuest(type, progressIncrease); });
    _subscriptions += _globalTimeService->NextDayStarted().Subscribe([this] {
        if (_run->ContentData().StartDate.Date() != Foundation::CurrentTime::Now().Date())
            SetNextDay(); // and not the midnight at which the run itself begins
    });
    const bool isNew = _runtimeService->Data.AchievementsDataByDay.empty();
    if (isNew) {
        BuildQuests();
        BuildProgressRewards();
    }
    for (const SharedProgressReward& prize : _runtimeService->Data.AchievementProgressRewards)
        _rewardTypeExtensions->Refresh(prize->Reward);
    for (const SharedQuest& quest : AllQuests())
        quest->Icon = _questService->GetQuestIcon(quest->Type);
    const int openedDay = HighestOpenedDay();
    _runtimeService->CurrentDay =
        std::clamp(std::max(day, openedDay), 1, AchievementsRuntimeService::LastDay);
    if (isNew || std::ranges::any_of(QuestsOf(_runtimeService->CurrentDay),
                                     [](const SharedQuest& quest) { return !quest->IsOpened; }))
        CountProgress(QuestType::Login, 1);
    OpenDays();
    return _saveLoadService->Save();
}

int AchievementsService::DayNow() const {
    const TimeSpan passed = Foundation::CurrentTime::Now() - _run->ContentData().StartDate;
    return int(std::chrono::floor<std::chrono::days>(passed).count()) + 1;
}

void AchievementsService::BuildQuests() {
    auto& days = _runtimeService->Data.AchievementsDataByDay;
    days.clear();
    for (int day = 1; day <= AchievementsRuntimeService::LastDay; ++day)
        days[day];
    for (const AchievementQuestsData& row : _questsData) {
        const auto day = days.find(row.Day);
        if (day == days.end())
            continue;
        auto medal = std::make_shared<AchievementMedalReward>();
        medal->AchievementMedalRewardAmount = row.MedalReward;
        auto quest = std::make_shared<AchievementQuestModel>();
        if (!Foundation::Tolerate<Log::Achievements>("A quest is left out:", [&] {
                quest->Description = _questService->GetQuestDescription(row.Quest, row.Goal);
            }))
            continue;
        quest->Goal = row.Goal;
        quest->Rewards = {std::move(medal)};
        if (const SharedReward second = CreateReward(row.RewardType, row.RewardAmount))
            quest->Rewards.push_back(second);
        quest->ID = row.AchievementsID;
        quest->Day = row.Day;
        quest->Type = row.Quest;
        quest->Icon = _questService->GetQuestIcon(row.Quest);
        day->second.push_back(std::move(quest));
    }
}

void AchievementsService::BuildProgressRewards() {
    auto& rewards = _runtimeService->Data.AchievementProgressRewards;
    rewards.clear();
    for (const AchievementProgressData& row : _progressData)
        if (SharedReward reward =
                CreateReward(row.RewardType, row.RewardCount)) // of a kind that can be given
            rewards.push_back(std::make_shared<AchievementProgressRewardModel>(
                AchievementProgressRewardModel{.Reward = std::move(reward), .Score = row.RequiredScore}));
}

SharedReward AchievementsService::CreateReward(Rewards::MainRewardType type, const std::string& value) const {
    const SharedReward reward = _rewardTypeExtensions->CreateReward(type, value);
    if (reward)
        _biomeMultiplierService->MultiplyGameRewards(reward);
    return reward;
}

// Of a kind that nobody counts any more, only what was done before. The others keep their places in the
// record, since these name the claims.
std::vector<SharedQuest> AchievementsService::QuestsOf(int day) const {
    const auto& days = _runtimeService->Data.AchievementsDataByDay;
    const auto ofDay = days.find(day);
    std::vector<SharedQuest> quests = ofDay == days.end() ? std::vector<SharedQuest>() : ofDay->second;
    std::erase_if(quests,
                  [](const SharedQuest& quest) { return !quest->IsCompleted && !IsDefined(quest->Type); });
    return quests;
}

std::vector<SharedQuest> AchievementsService::AllQuests() const {
    std::vector<SharedQuest> all;
    for (int day = 1; day <= AchievementsRuntimeService::LastDay; ++day)
        std::ranges::copy(QuestsOf(day), std::back_inserter(all));
    return all;
}

// Of a day to come, a tester may have had single ones.
int AchievementsService::HighestOpenedDay() const {
    int highest = 0;
    for (int day = 1; day <= AchievementsRuntimeService::LastDay; ++day) {
        const auto quests = QuestsOf(day);
        if (!quests.empty() &&
            std::ranges::all_of(quests, [](const SharedQuest& quest) { return quest->IsOpened; }))
            highest = day;
    }
    return highest;
}

void AchievementsService::OpenDays() {
    for (const SharedQuest& quest : AllQuests())
        if (quest->Day <= _runtimeService->CurrentDay)
            quest->IsOpened = true;
}

void AchievementsService::SetNextDay() {
    const int day =
        std::min(std::max(_runtimeService->CurrentDay + 1, DayNow()), AchievementsRuntimeService::LastDay);
    if (day == _runtimeService->CurrentDay)
        return;
    _runtimeService->CurrentDay = day;
    CountProgress(QuestType::Login, 1);
    OpenDays();
    _saveLoadService->Save();
    _runtimeService->Changed.Raise();
    _runtimeService->DayStarted.Raise();
}

void AchievementsService::HandleProgressQuest(QuestType type, int progressIncrease) {
    if (!CountProgress(type, progressIncrease))
        return;
    SaveSoon();
    _runtimeService->Changed.Raise();
}

// One hand counts for several quests, all in one frame.
Task<> AchievementsService::SaveSoon() {
    if (std::exchange(_isSaving, true))
        co_return;
    co_await NextFrame(_run->ContentAliveToken());
    _isSaving = false;
    _saveLoadService->Save();
}

// On the days to come too: "Play on 3 days" of the third day counts from the first.
bool AchievementsService::CountProgress(QuestType type, int progressIncrease) {
    bool isAnyOpen = false;
    for (const SharedQuest& quest : AllQuests())
        if (quest->Type == type && !quest->IsCompleted) {
            quest->CurrentProgress += progressIncrease;
            quest->IsCompleted = quest->CurrentProgress >= quest->Goal;
            isAnyOpen = true;
        }
    return isAnyOpen;
}

int AchievementsService::CountClaimable(int day) const {
    return int(
        std::ranges::count_if(QuestsOf(day), [](const SharedQuest& quest) { return CanClaim(*quest); }));
}

int AchievementsService::CountClaimable() const {
    return int(std::ranges::count_if(AllQuests(), [](const SharedQuest& quest) { return CanClaim(*quest); }));
}

std::vector<SharedProgressReward> AchievementsService::Claim(SharedQuest quest) {
    if (!CanClaim(*quest))
        return {};
    GiveQuest(quest);
    std::vector<SharedProgressReward> reached = GiveRewardsUpTo(_runtimeService->Data.Score);
    if (AllQuestsAndProgressDone())
        _analyticService->AchievementsDoneEvent();
    _saveLoadService->Save();
    _runtimeService->Changed.Raise();
    return reached;
}

Task<> AchievementsService::ClaimAll() {
    for (const SharedQuest& quest : AllQuests()) {
        quest->IsOpened |= quest->IsCompleted; // its day may have come while the player was away
        if (CanClaim(*quest))
            GiveQuest(quest);
    }
    GiveRewardsUpTo(_runtimeService->Data.Score);
    return _saveLoadService->Save();
}

void AchievementsService::GiveQuest(const SharedQuest& quest) {
    quest->IsReceived = true;
    _analyticService->AchievementsClaim(*quest);
    const auto& ofDay = _runtimeService->Data.AchievementsDataByDay.at(quest->Day);
    const auto place = std::ranges::find(ofDay, quest) - ofDay.begin();
    for (const SharedReward& reward : quest->Rewards)
        if (dynamic_cast<const AchievementMedalReward*>(reward.get()))
            _runtimeService->Data.Score += int(reward->Value());
        else
            QueueReward(reward, "Achievement_Quest", fmt::format("{}-{}", quest->Day, place));
}

std::vector<SharedProgressReward> AchievementsService::GiveRewardsUpTo(int score) {
    std::vector<SharedProgressReward> reached;
    for (const SharedProgressReward& reward : _runtimeService->Data.AchievementProgressRewards) {
        if (reward->IsReceived || reward->Score > score)
            continue;
        reward->IsReceived = true;
        QueueReward(reward->Reward, "Achievement_Progress", std::to_string(reward->Score));
        _analyticService->AchievementsProgress(*reward);
        reached.push_back(reward);
    }
    return reached;
}

void AchievementsService::QueueReward(const SharedReward& reward, std::string source, std::string id) {
    auto reason = Foundation::MetaDataCreator::Create(std::move(source), id);
    if (!_gameSimulator->IsSimulation()) // which claims the same ones again in each of its runs
        reason.CallId = fmt::format("{} {} {}", reason.Source, _runtimeService->Data.ID, id);
    _giveoutRewardsService->AddReward(reward, reason);
}

bool AchievementsService::CanClaimReward() const {
    return CountClaimable() > 0 ||
           std::ranges::any_of(_runtimeService->Data.AchievementProgressRewards,
                               [score = _runtimeService->Data.Score](const SharedProgressReward& reward) {
                                   return !reward->IsReceived && reward->Score < score;
                               });
}

bool AchievementsService::AllQuestsAndProgressDone() const {
    return std::ranges::all_of(AllQuests(),
                               [](const SharedQuest& quest) {
                                   return quest->IsCompleted && quest->IsReceived && quest->IsOpened;
                               }) &&
           std::ranges::all_of(
               _runtimeService->Data.AchievementProgressRewards, &AchievementProgressRewardModel::IsReceived,
               [](const SharedProgressReward& reward) -> auto& { return *reward; });
}

Task<> AchievementsService::ForceClaimRewards() {
    RewardsList ofDays, ofProgress;
    for (const SharedQuest& quest : AllQuests())
        if (CanClaim(*quest)) {
            GiveQuest(quest);
            std::ranges::copy(quest->Rewards, std::back_inserter(ofDays));
        }
    for (const SharedProgressReward& reward : GiveRewardsUpTo(_runtimeService->Data.Score - 1))
        ofProgress.push_back(reward->Reward);
    LogRewards("Achievements Days", ofDays);
    LogRewards("Achievements Progress", ofProgress);
    co_await _giveoutRewardsService->GiveRewardsWithoutWindow();
    co_await _saveLoadService->Save();
}

void AchievementsService::LogRewards(const char* description, const RewardsList& rewards) {
    if (rewards.empty())
        return;
    auto entry = std::make_shared<Tools::SimulationCustomData>();
    entry->Description = description;
    entry->Rewards = rewards;
    _gameSimulator->AddLog(std::move(entry));
}

void AchievementsService::ForceReset() {
    _runtimeService->CurrentDay = 1;
    _runtimeService->Data.Score = 0;
    BuildQuests();
    BuildProgressRewards();
}

Task<> AchievementsService::ForceSetData(int configAchievementsStartDay,
                                         std::map<QuestType, int> configAchievementsSetup) {
    for (const SharedQuest& quest : AllQuests())
        if (quest->Day < configAchievementsStartDay) {
            _runtimeService->Data.Score += int(quest->Rewards.front()->Value());
            quest->IsCompleted = quest->IsReceived = true;
        }
    for (const auto& [type, progress] : configAchievementsSetup)
        CountProgress(type, progress);
    _runtimeService->CurrentDay =
        std::clamp(configAchievementsStartDay, 1, AchievementsRuntimeService::LastDay);
    OpenDays();
    _runtimeService->Changed.Raise();
    return _saveLoadService->Save();
}

}
