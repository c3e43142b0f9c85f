#pragma once

#include "boot/IAnalyticService.hpp"
#include "features/globalevents/RunSettlement.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/progression/ILocalGameContentEventsService.hpp"
#include "foundation/tasks/SoloThread.hpp"
#include "rewards/ILostWalletService.hpp"

namespace Features::GlobalEvents {

// Decides when a run is readied, starts and ends: by the server's clock and by the kingdom in which the
// player is. What is wrong with one run keeps no other from starting.
class GlobalEventsGameContentEntitiesActivator final : public engine::Object, public engine::IDisposable {
public:
    // Before the first run is added.
    void Initialize();
    void Cleanup();
    // Ends when the run is defined, or known to wait.
    engine::Task<> Add(engine::Share<GameContentEntity> entity);
    // Readies and starts all that can be in this kingdom.
    engine::Task<> WarmupExistEvents();
    void Dispose() override { Cleanup(); }

private:
    using Entity = engine::Share<GameContentEntity>;

    // One run of a kind after the other.
    bool CanWarmUp(const GameContentEntity& entity, int locationNumber) const;
    bool IsOnlyOne(ContentType kind) const;
    // For whoever misses a run that the calendar has.
    void TellKeptOut(const GameContentEntity& entity) const;
    engine::Task<> OnBiomeChangedTask(int locationNumber);
    std::vector<Entity> InOrderOfStart() const;
    engine::Task<> Define(Entity entity);
    engine::Task<> WarmUp(Entity entity);
    engine::Task<> Start(Entity entity);
    engine::Task<> Initialize(Entity entity);
    engine::Task<> WatchClock(engine::CancellationToken token);
    engine::Task<> OpenDue();
    void EndOver();
    engine::Task<> End(Entity entity);

    std::vector<Entity> _waiting; // for their start date
    std::vector<Entity> _open;    // all whose time it is, in whatever kingdom they begin
    engine::CancellationSource _cts;
    engine::Share<Foundation::SoloThread> _passes = engine::Make<Foundation::SoloThread>();
    engine::Subscriptions _subscriptions;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<IGlobalEventsGameContentService> _globalEventsGameContentService;
    engine::Inject<RunSettlement> _settlement;
    engine::Inject<BlackJack::IBlackJackEventButtons> _table;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    engine::Inject<Rewards::ILostWalletService> _lostWallets;
    engine::Inject<Progression::ILocalGameContentEventsService> _localGameContentEventsService;
};

}
