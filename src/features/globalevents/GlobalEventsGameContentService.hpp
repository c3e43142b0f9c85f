#pragma once

#include "features/globalevents/GlobalEventsGameContentEntitiesActivator.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/progression/ILocalGameContentEventsService.hpp"

namespace Features::GlobalEvents {

// Turns the calendar's rows into runs and keeps each until it has ended.
class GlobalEventsGameContentService final : public engine::Object,
                                             public IGlobalEventsGameContentService,
                                             public engine::IDisposable {
public:
    engine::Task<> DeactivateAll() override;
    engine::Task<> Deactivate(IsWanted isWanted) override;
    engine::Task<> Deactivate(engine::Ref<GameContentEntity> entity) override;
    engine::Task<> Activate(EventCalendarData data) override;
    bool IsTaken(ContentType contentType) const override;
    bool IsComing(ContentType contentType) const override;
    std::vector<engine::Ref<engine::Object>> LiveEntities() const override;
    engine::Task<> SetupEventsToActivate(std::vector<EventCalendarData> data) override;
    engine::Task<> AddGameContentEntity(EventCalendarData contentData) override;
    void Dispose() override;

private:
    engine::Task<> Create(EventCalendarData contentData);

    std::vector<engine::Share<GameContentEntity>> _gameContentEntities;
    engine::Inject<engine::Scope> _container;
    engine::Inject<GlobalEventsGameContentEntitiesActivator> _globalEventsGameContentEntitiesActivator;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<Progression::ILocalGameContentEventsService> _localGameContentEventsService;
};

}
