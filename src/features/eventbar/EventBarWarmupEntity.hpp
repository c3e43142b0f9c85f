#pragma once

#include "engine/config/Config.hpp"
#include "features/eventbar/EventBarTables.hpp"
#include "features/eventbar/EventConfig.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "presentation/effects/IDynamicEffectsService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"

namespace Features::EventBar {

// The ladder and the look of a run.
class EventBarWarmupEntity final : public GlobalEvents::WarmupEntityOf<EventBarDefinitionContainer> {
public:
    explicit EventBarWarmupEntity(GlobalEvents::EventCalendarData contentData)
        : WarmupEntityOf(std::move(contentData)),
          _config(ContentData.Context) {}

    engine::Task<bool> WarmupGoogleSheets(engine::CancellationToken token) override;
    engine::Task<bool> WarmupContent(engine::CancellationToken token) override;
    engine::Task<bool> WarmupUI(engine::CancellationToken token) override;
    void Cleanup() override;

    const std::vector<EventBarRewardsData>& EventBarRewards() const { return _eventBarRewards; }
    const Features::EventBar::EventConfig& EventConfig() const { return *_config; }
    // Each kingdom has its own; one that names none that exists has the one of the nearest kingdom before it.
    engine::TemplateHandle GetCurrentBiomeEventBar() const;

private:
    const engine::Config<Features::EventBar::EventConfig> _config;
    std::vector<EventBarRewardsData> _eventBarRewards;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Presentation::IDynamicEffectsService> _dynamicEffectsService;
};

}
