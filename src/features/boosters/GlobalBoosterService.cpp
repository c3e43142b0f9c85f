#include "features/boosters/GlobalBoosterService.hpp"

#include "engine/tasks/Together.hpp"
#include "features/boosters/BigDealService.hpp"
#include "features/boosters/BuildersRushService.hpp"
#include "features/boosters/GoldenMadnessService.hpp"
#include "features/boosters/StampsFestivalService.hpp"
#include "logging/Log.hpp"

namespace Features::Boosters {

using namespace engine;
using Foundation::DateTimeCounter;
using Rewards::BoosterReward;

Task<> GlobalBoosterService::Initialize(CancellationToken) {
    for (const BoosterReward& rest : _globalBoosterStorage->Load())
        Start(rest); // the table that it waits for comes later
    return {};
}

Task<> GlobalBoosterService::Activate(BoosterReward reward, std::string id) {
    if (_globalBoosterStorage->WasGiven(id))
        return {};
    const auto running = _activeBoosters.find(reward.BoosterType);
    if (running == _activeBoosters.end()) {
        const Task<> save = _globalBoosterStorage->Add(reward, id);
        return WhenAll(save, Start(std::move(reward)));
    }
    running->second.Service->AddTime(reward.Time);
    return _globalBoosterStorage->AddTimeTo(reward.BoosterType, reward.Time, id);
}

Share<BoosterService> GlobalBoosterService::Create(BoosterType boosterType) const {
    switch (boosterType) {
    case BoosterType::StampsFestival:
        return _container->Create<StampsFestivalService>();
    case BoosterType::GoldenMadness:
        return _container->Create<GoldenMadnessService>();
    case BoosterType::BuildersRush:
        return _container->Create<BuildersRushService>();
    case BoosterType::BigDeal:
        return _container->Create<BigDealService>();
    }
    throw std::out_of_range("type");
}

Task<> GlobalBoosterService::Start(BoosterReward reward) {
    const BoosterType type = reward.BoosterType;
    const Share<BoosterService> booster = Create(type);
    _activeBoosters[type] = {booster, {}};
    const Task<> start = booster->Initialize(std::move(reward), _cts.Token());
    co_await Ended(start);
    _cts.Token().ThrowIfCancelled(); // the game has ended, the booster has not
    if (start.HasFailed()) {
        _activeBoosters.erase(type);
        _globalBoosterStorage->Remove(type);
        booster->Close();
        start.Result();
    }
    _activeBoosters[type].End = booster->Container().Get<DateTimeCounter>().OnTimerCompleted.Subscribe(
        [this, type] { Deactivate(type); });
    _analyticService->BoosterActivate(type);
    if (booster->IsOver())
        Deactivate(type); // while it started
}

Ref<IBoosterService> GlobalBoosterService::GetService(BoosterType boosterType) const {
    const auto booster = _activeBoosters.find(boosterType);
    if (booster == _activeBoosters.end() || !booster->second.Service->IsRunning())
        return nullptr;
    return booster->second.Service;
}

void GlobalBoosterService::Deactivate(BoosterType boosterType) {
    const auto booster = _activeBoosters.find(boosterType);
    if (booster == _activeBoosters.end())
        return Log::Gameplay::Warn("Booster to disable not found {0}", NameOf(boosterType));
    const Share<BoosterService> ending = booster->second.Service;
    _activeBoosters.erase(booster);
    _globalBoosterStorage->Remove(boosterType);
    ending->Cleanup();
}

TimeSpan GlobalBoosterService::GetTimeFor(BoosterType boosterType, const std::string& id) {
    return _boosterDataLoader->GetTimeFor(boosterType, id, _biomeService->GetCurrentKingdomLevel());
}

std::string GlobalBoosterService::GetTypeFor(BoosterType boosterType, const std::string& id) {
    return _boosterDataLoader->GetTypeFor(boosterType, id, _biomeService->GetCurrentKingdomLevel());
}

void GlobalBoosterService::Dispose() {
    _cts.Cancel();
    for (const auto& [type, booster] : std::exchange(_activeBoosters, {}))
        booster.Service->Close();
}

}
