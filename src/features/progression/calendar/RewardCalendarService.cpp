#include "features/progression/calendar/RewardCalendarService.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/random/Random.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/progression/calendar/BlackJackRewardsCalendarScenario.hpp"
#include "features/progression/calendar/BlackJackTutorialRewardsCalendarScenario.hpp"
#include "features/progression/calendar/RewardCalendarTables.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "logging/Log.hpp"
#include "markov/blackjack/BlackJackMarkovChain.hpp"

#include <algorithm>
#include <fmt/format.h>

namespace Features::Progression {

using namespace engine;
using Boot::IGameModesService;
using Foundation::CurrentTime;
using Global::PanelName;
using Entry = std::shared_ptr<RewardCalendarInGameData>;

namespace {

constexpr const char* DailySource = "DailyRewardsCalendar_Daily";
constexpr const char* MonthlySource = "DailyRewardsCalendar_Mothly";
// Seconds. Whoever has touched nothing for longer has left, though the game may play on by itself.
constexpr double longestRest = 30 * 60;

// The entry that can be claimed on this day, none when there is none or it was claimed.
Entry DueOn(const RewardCalendarDays& set, int day) {
    const auto entry = set.find(day);
    return entry == set.end() || entry->second->IsClaimed ? nullptr : entry->second;
}

// Whether a set has nothing left for this day and all later ones.
bool IsOver(const RewardCalendarDays& set, int day) {
    return set.empty() || day > set.rbegin()->first ||
           std::ranges::all_of(set, [](const auto& entry) { return entry.second->IsClaimed; });
}

}

Task<> RewardCalendarService::Initialize() {
    if (!_contentOpener->IsContentOpened(KingdomAdvancementCardType::Daily_tasks)) {
        _opening = _advancementEventService->OnCardClaimed().Subscribe([this](const auto& card) {
            if (card.Type == KingdomAdvancementCardType::Daily_tasks)
                Initialize();
        });
        co_return;
    }
    _opening = {};
    _nextDay = _globalTimeService->NextDayStarted().Subscribe([this] { OnNextDayStarted(); });
    // The table counts each day as soon as it is quiet, but the player may leave from elsewhere.
    _deeds = _questService->QuestUpdate().Subscribe([this](QuestType, int) {
        if (CurrentTime::Now().Date() > _data.LastLogin && IsPlayerThere())
            BeginDay();
    });
    _nextKingdom =
        _biomeService->CurrentBiomeConfig().OnValueChanged([this](const auto&) { RaiseToKingdom(); });
    for (const auto* set : {&_data.DailyRewardInGameData, &_data.MonthlyRewardInGameData})
        for (const auto& [day, entry] : *set)
            for (Rewards::SharedReward& reward : entry->Rewards)
                _rewardTypeExtensions->Refresh(reward);
    RaiseToKingdom();
    co_await BeginDay();
}

Task<> RewardCalendarService::BeginDay() {
    if (!CountDay())
        return Save(); // the gifts may have grown
    RenewFinishedSets();
    const Task<> save = Save(); // first, since the player may be gone in a moment
    UpdateDailySessionBalance();
    return save;
}

bool RewardCalendarService::CountDay() {
    const DateTime today = CurrentTime::Now().Date();
    const DateTime last = _data.LastLogin;
    // Midnight comes twice on a flight west, and where the clocks go back at that hour.
    if (today == last || today + std::chrono::days(1) == last) {
        Log::RewardCalendar::Debug("Continue Play on the same day: {}", today.Text());
        return false;
    }
    ClaimDue(); // the last visit may have ended before the player could tap
    const DateTime lastSeen = std::max(last, std::exchange(_data.LastSeen, DateTime()));
    _data.LastLogin = today;
    ++_data.DaysCount;
    if (!last.IsSet())
        _data.DaysStreak = 1;
    else if (today - lastSeen > std::chrono::days(1))
        ResetStreak();
    else
        ++_data.DaysStreak;
    Log::RewardCalendar::Debug("CurrentDay: {} LastDay: {} Streak: {}", today.Text(), last.Text(),
                               _data.DaysStreak);
    return true;
}

void RewardCalendarService::ResetStreak() {
    _analyticService->RewardCalendarResetStreakOn(_data.DaysStreak);
    _data.DaysStreak = 1;
    _data.DailyRewardInGameData.clear();
}

void RewardCalendarService::RaiseToKingdom() {
    const int kingdom = _biomeMultiplierService->CurrentKingdom();
    const int last = std::exchange(_data.Kingdom, kingdom);
    if (last < 1)
        return DrawMonthAnew();
    if (last >= kingdom)
        return;
    for (const auto* set : {&_data.DailyRewardInGameData, &_data.MonthlyRewardInGameData})
        for (const auto& [day, entry] : *set)
            if (!entry->IsClaimed)
                _biomeMultiplierService->RaiseGameRewards(entry->Rewards, last);
}

void RewardCalendarService::DrawMonthAnew() {
    for (const auto& [day, entry] : BuildSet(RewardCalendarPacksContainer::Monthly))
        if (const auto old = _data.MonthlyRewardInGameData.find(day);
            old != _data.MonthlyRewardInGameData.end() && !old->second->IsClaimed)
            old->second = entry;
}

void RewardCalendarService::RenewFinishedSets() {
    if (IsOver(_data.DailyRewardInGameData, _data.DaysStreak)) {
        _data.DaysStreak = 1;
        _data.DailyRewardInGameData = BuildSet(RewardCalendarPacksContainer::Daily);
    }
    if (IsOver(_data.MonthlyRewardInGameData, _data.DaysCount)) {
        _data.DaysCount = 1;
        _data.MonthlyRewardInGameData = BuildSet(RewardCalendarPacksContainer::Monthly);
    }
}

RewardCalendarDays RewardCalendarService::BuildSet(const char* table) {
    RewardCalendarDays set;
    const auto* days = _globalBalanceService->Get<RewardCalendarPacksContainer>(table);
    if (!days)
        return set;
    for (const RewardCalendarPacksData& row : days->Rows())
        set[row.Day] = std::make_shared<RewardCalendarInGameData>(
            RewardCalendarInGameData{.Day = row.Day, .Rewards = DrawRewards(row.Day, row.AvailablePacks)});
    return set;
}

Rewards::RewardsList RewardCalendarService::DrawRewards(int day,
                                                        const std::vector<std::string>& packs) const {
    const auto* definitions = _globalBalanceService->Get<RewardCalendarDefinitionsContainer>();
    const RewardCalendarDefinitionsData* pack =
        definitions && !packs.empty()
            ? definitions->Get(packs[std::size_t(Random::Shared().Integer(0, int(packs.size())))])
            : nullptr;
    if (!pack) {
        Log::Achievements::Error("Invalid data for Achievements Rewards Pack {}", day);
        return {_rewardTypeExtensions->DefaultExceptionReward()};
    }
    Rewards::RewardsList rewards;
    for (const auto& [type, value] :
         {std::pair(pack->Type_1, pack->Value_1), std::pair(pack->Type_2, pack->Value_2),
          std::pair(pack->Type_3, pack->Value_3)})
        if (const auto reward = _rewardTypeExtensions->CreateReward(type, value))
            rewards.push_back(reward);
    _biomeMultiplierService->MultiplyGameRewards(rewards);
    return rewards;
}

Task<> RewardCalendarService::ApplyCurrentDayRewards() { return ClaimDue() ? Save() : Task<>(); }

bool RewardCalendarService::ClaimDue() {
    const Entry monthly = DueOn(_data.MonthlyRewardInGameData, _data.DaysCount);
    const Entry daily = DueOn(_data.DailyRewardInGameData, _data.DaysStreak);
    if (monthly) {
        Claim(monthly, MonthlySource);
        _analyticService->RewardCalendarClaimMonthly(monthly->Day);
    }
    if (daily) {
        Claim(daily, DailySource);
        _analyticService->RewardCalendarClaimDaily(daily->Day);
    }
    return monthly || daily;
}

void RewardCalendarService::Claim(const Entry& entry, const char* source) {
    auto reason = Foundation::MetaDataCreator::Create(source);
    reason.CallId = ClaimId(source, entry->Day);
    _giveoutRewardsService->AddReward(entry->Rewards, reason);
    entry->IsClaimed = true;
}

// An entry is due on one date only, so its claim has this name for ever. Testers may count several days on
// one date.
std::string RewardCalendarService::ClaimId(const char* source, int day) const {
    return fmt::format("{} {} {} {}", source, _data.LastLogin.Text(), _data.DaysCount, day);
}

std::string RewardCalendarService::MonthlyClaim() const { return ClaimId(MonthlySource, _data.DaysCount); }

bool RewardCalendarService::AnyRewardExist() const {
    return DueOn(_data.DailyRewardInGameData, _data.DaysStreak) || MonthRewardReadyToClaim();
}

bool RewardCalendarService::MonthRewardReadyToClaim() const {
    return DueOn(_data.MonthlyRewardInGameData, _data.DaysCount) != nullptr;
}

bool RewardCalendarService::IsPlayerThere() const { return _input->SecondsAtRest() < longestRest; }

void RewardCalendarService::OnNextDayStarted() {
    const DateTime today = CurrentTime::Now().Date();
    if (IsPlayerThere() && today - _data.LastLogin <= std::chrono::days(1)) // a phone may have slept for days
        _data.LastSeen = today;
    Save();
    // What is due is claimed for the old day when the panel closes.
    _panelService->HidePanelWithAnimation(PanelName::RewardCalendarPanel);
    if (_return.IsFinished())
        _return = SetNextDayOnReturn();
}

Task<> RewardCalendarService::SetNextDayOnReturn() {
    co_await Until([this] { return IsPlayerThere(); }, _cts.Token());
    _globalEventsRewardsService->ApplyGiveoutLogic([this] { return SetNextDay(); });
}

Task<> RewardCalendarService::SetNextDay() {
    co_await BeginDay();
    if (AnyRewardExist()) // the player may have tapped on meanwhile, or made the deck deal by itself
        _globalEventsRewardsService->ApplyGiveoutLogic([this] {
            return _singlePanelScenarioService->OpenPanelWithoutInputCheck(PanelName::RewardCalendarPanel);
        });
}

Task<> RewardCalendarService::UpdateDailySessionBalance() {
    co_await _gameModesService->WaitForInitializationOf(Boot::GlobalState::LoadBlackJackState, _cts.Token());
    if (auto* chain = _gameModesService->BlackJack()->Resolve<Markov::BlackJackMarkovChain>()) {
        chain->Reset();
        chain->AttemptSwitchChain();
        chain->InitializeProcesses();
        co_await Foundation::Tolerate<Log::RewardCalendar>("The day begins without the luck in the bag:",
                                                           _luckyService->IncreaseLuckyFromBag());
        co_await chain->Save();
    }
}

Task<> RewardCalendarService::AddScenarioToBlackJack() {
    auto& queue = *co_await _gameModesService->WaitForTableScenarios(_cts.Token());
    _scenarios += queue.Add(GlobalEvents::ContentType::RewardCalendar,
                            _container->Create<BlackJackRewardsCalendarScenario>());
    _scenarios += queue.Add(GlobalEvents::ContentType::RewardCalendarTutorial,
                            _container->Create<BlackJackTutorialRewardsCalendarScenario>());
}

Task<> RewardCalendarService::IncrementDayForce() {
    co_await ApplyCurrentDayRewards();
    ++_data.DaysCount;
    ++_data.DaysStreak;
    RenewFinishedSets();
    UpdateDailySessionBalance();
    co_await Save();
}

void RewardCalendarService::SkipDayForce() {
    ++_data.DaysCount;
    ResetStreak();
    RenewFinishedSets();
    UpdateDailySessionBalance();
    Save();
}

void RewardCalendarService::Dispose() {
    _cts.Cancel();
    _nextDay = {};
    _nextKingdom = {};
    _deeds = {};
    _opening = {};
    _scenarios.Clear();
}

}
