#pragma once

#include "features/eventbar/EventBarWarmupEntity.hpp"
#include "features/eventbar/IEventBarGameContentEntity.hpp"
#include "features/globalevents/IOwingRun.hpp"
#include "tools/api/IGameSimulator.hpp"

namespace Features::EventBar {

// Some low cards of each hand bring points, and a bar above the table leads from reward to reward.
class EventBarGameContentEntity final : public GlobalEvents::GameContentEntityOf<EventBarWarmupEntity>,
                                        public IEventBarGameContentEntity,
                                        public GlobalEvents::IOwingRun {
public:
    using GameContentEntityOf::GameContentEntityOf;

    engine::Scope& Container() override { return GameContentEntity::Container(); }
    void ResetCardsCounter() override;

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> LoadRecord() override;
    engine::Task<> PayRest() override;
    engine::Task<> ProcessInitializationLogic() override;
    engine::Task<> ProcessDeactivationLogic() override;

    // What the run brings to the table, as soon as that is there.
    engine::Task<> Hook();
    engine::Task<> InitializeServices();
    void SpawnEventBar();
    void DestroyCurrentScoreBar();

    engine::Ref<Boot::GameModeStateMachine> _table; // none before the hooks are in place
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
};

// Makes the kind known to the calendar, with its tables, views and panel.
void AddEventBar();

}
