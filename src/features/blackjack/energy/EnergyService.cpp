#include "features/blackjack/energy/EnergyService.hpp"

#include "boot/start/StartPlan.hpp"
#include "features/progression/KingdomAdvancementTables.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "logging/Log.hpp"
#include "savesystem/PlayerSaveLoadService.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Progression;
using Foundation::CurrentTime;
using Foundation::MetaData;
using Foundation::MetaDataCreator;
using Rewards::Account;

Task<> EnergyService::Initialize() {
    _period = std::chrono::minutes(_gameConfigProvider->GameConfigData().EnergyCounterTime);
    if (_period <= TimeSpan::zero())
        Log::Gameplay::Error("EnergyCounterTime is {} minutes, so energy doesn't refill",
                             _gameConfigProvider->GameConfigData().EnergyCounterTime);
    _subscriptions.Clear();
    _subscriptions += _wallet->Crown.Balance.OnValueChanged([this](std::int64_t) {
        UpdateMaxEnergy();
        CheckTimeEvent();
    });
    _subscriptions += Energy().OnValueChanged([this](std::int64_t) { CheckTimeEvent(); });
    UpdateMaxEnergy();
    _endTimerDateTime = _endTimerDateTime.Earliest();
    co_await PayEndedPeriods();
}

void EnergyService::UpdateMaxEnergy() {
    const int level = _kingdomAdvancementDataService->ReachedLevel(
        KingdomAdvancementCardType::Energy_capacity, _wallet->Crown.Balance.Value());
    const auto& row =
        Balance::TableOf<KingdomAdvancementCapacityEnergyContainer>(*_globalBalanceService).Get(level);
    _maxEnergy = row.Capacity;
    _energyForTimer = row.EnergyForTimer;
}

Task<> EnergyService::PayEndedPeriods() {
    if (_period <= TimeSpan::zero())
        co_return;
    if (_endTimerDateTime.IsSet()) {
        _isPaying = true;
        bool isPaid = true;
        while (isPaid && _endTimerDateTime < CurrentTime::Now() && !IsFull())
            if ((isPaid = co_await PayPeriod()))
                _endTimerDateTime += _period;
        _isPaying = false;
        if (!IsFull())
            CreateDateTimeCounter(isPaid ? DateTime(_endTimerDateTime) : CurrentTime::Now() + _period);
    }
    CheckTimeEvent();
}

// False when the server refused. The stored end stays then, and the next refill brings this one too.
Task<bool> EnergyService::PayPeriod() {
    try {
        co_await _wallet->Energy.AddDecided([this](std::int64_t energy) -> std::optional<Account::Change> {
            const std::int64_t grant = std::min(_energyForTimer, _maxEnergy - energy);
            if (grant <= 0)
                return std::nullopt;
            // The next stake waits for it. It is named by the time at which it was due: after a kill, the
            // next start finds the same one.
            return Account::Change{.Amount = grant,
                                   .MetaData = MetaDataCreator::Create("Event Deck Energy", grant),
                                   .CallId =
                                       "energy " + TextForm<Foundation::Moment>::ToText(_endTimerDateTime),
                                   .Turn = Foundation::Turn::Next};
        });
    } catch (const Rewards::WalletRefusedError&) {
        co_return false;
    }
    co_return true;
}

void EnergyService::CheckTimeEvent() {
    if (_isPaying || _period <= TimeSpan::zero())
        return;
    const bool isCounting = bool(_dateTimeCounter.Value());
    if (!isCounting && !IsFull()) {
        _endTimerDateTime = CurrentTime::Now() + _period;
        CreateDateTimeCounter(_endTimerDateTime);
    } else if (IsFull() && (isCounting || _endTimerDateTime.IsSet()))
        ClearDateTimeCounter();
}

void EnergyService::CreateDateTimeCounter(DateTime end) {
    const DateTime now = CurrentTime::Now();
    // A clock that was ahead when the end was stored must not keep the player waiting.
    const DateTime latest = now + _period;
    _endTimerDateTime = std::min(DateTime(_endTimerDateTime), latest);
    if (_dateTimeCounter.Value())
        _dateTimeCounter.Value()->Cancel();
    const auto counter = Make<Foundation::DateTimeCounter>(now, std::min(end, latest), CancellationSource());
    _timerSubscription.Clear();
    _timerSubscription += counter->OnTimerCompleted.Subscribe([this] { PayEndedPeriods(); });
    _dateTimeCounter.SetValue(counter);
    _playerSaveLoadService->Save();
}

void EnergyService::ClearDateTimeCounter() {
    if (_dateTimeCounter.Value())
        _dateTimeCounter.Value()->Cancel();
    _timerSubscription.Clear();
    _dateTimeCounter.SetValue(nullptr);
    _endTimerDateTime = {};
    _playerSaveLoadService->Save();
}

Task<bool> EnergyService::AddEnergy(std::int64_t count, MetaData metaData) {
    return _wallet->Energy.AddDecided(
        [count, metaData](std::int64_t energy) -> std::optional<Account::Change> {
            if (energy + count < 0)
                return std::nullopt;
            return Account::Change{count, metaData};
        });
}

Task<bool> EnergyService::RemoveEnergy(std::int64_t count, MetaData metaData) {
    return AddEnergy(-count, std::move(metaData));
}

Task<> EnergyService::Set(int count, MetaData create) {
    return _wallet->Energy.Set(count, std::move(create));
}

std::int64_t EnergyService::EnergyForReward() const {
    return _gameConfigProvider->GameConfigData().EnergyForAdsReward;
}

Task<> EnergyService::AddEnergyFromRewardAds() {
    co_await AddEnergy(EnergyForReward(), MetaDataCreator::Create("Energy Reward Ads", EnergyForReward()));
}

void EnergyService::ReadSave(const SaveSystem::PlayerGlobalSaveData* data) {
    _endTimerDateTime = data ? data->EnergyTimerStartTime : Foundation::Moment();
}

void EnergyService::WriteSave(SaveSystem::PlayerGlobalSaveData& saveData) {
    saveData.EnergyTimerStartTime = _endTimerDateTime;
}

void EnergyService::Dispose() {
    if (_dateTimeCounter.Value())
        _dateTimeCounter.Value()->Cancel();
    _timerSubscription.Clear();
    _subscriptions.Clear();
}

void InstallEnergy(Scope& scope) {
    scope.Bind<EnergyService, IEnergyService>();
    auto& start = scope.Get<Boot::StartPlan>();
    start.AddSave<SaveSystem::PlayerSaveLoadService, EnergyService>();
    start.At(Boot::StartMoment::Energy, &IEnergyService::Initialize);
}

}
