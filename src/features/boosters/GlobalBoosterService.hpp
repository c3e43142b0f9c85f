#pragma once

#include "boot/IAnalyticService.hpp"
#include "features/boosters/BoosterDataLoader.hpp"
#include "features/boosters/BoosterService.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/boosters/IGlobalBoosterStorage.hpp"
#include "features/kingdom/IBiomeService.hpp"

namespace Features::Boosters {

class GlobalBoosterService final : public engine::Object,
                                   public IGlobalBoosterService,
                                   public engine::IDisposable {
public:
    // Lets those run on that ran when the game was closed.
    engine::Task<> Initialize(engine::CancellationToken token) override;
    engine::Task<> Activate(Rewards::BoosterReward reward, std::string id) override;
    engine::Ref<IBoosterService> GetService(BoosterType boosterType) const override;
    void Deactivate(BoosterType boosterType) override;
    bool IsBoosterActive(BoosterType boosterType) const override { return bool(GetService(boosterType)); }
    engine::TimeSpan GetTimeFor(BoosterType boosterType, const std::string& id) override;
    std::string GetTypeFor(BoosterType boosterType, const std::string& id) override;
    void Dispose() override;

private:
    struct Booster {
        engine::Share<BoosterService> Service;
        engine::Subscription End;
    };

    engine::Share<BoosterService> Create(BoosterType boosterType) const;
    engine::Task<> Start(Rewards::BoosterReward reward);

    // From the moment of their start, before they do anything.
    std::map<BoosterType, Booster> _activeBoosters;
    engine::CancellationSource _cts;
    engine::Inject<engine::Scope> _container;
    engine::Inject<BoosterDataLoader> _boosterDataLoader;
    engine::Inject<IGlobalBoosterStorage> _globalBoosterStorage;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
};

}
