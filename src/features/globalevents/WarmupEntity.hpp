#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/globalevents/DefinitionData.hpp"
#include "features/globalevents/EventCalendarData.hpp"

namespace Features::GlobalEvents {

// Readies a run before the player sees anything of it. The steps follow each other, and the first one that
// says false ends the run. It lives among the run's services.
class WarmupEntity : public engine::Object {
public:
    explicit WarmupEntity(EventCalendarData contentData) : ContentData(std::move(contentData)) {}

    // When the run becomes due, long before the other steps: whether the run is defined at all.
    virtual engine::Task<bool> LoadDefinition(engine::CancellationToken) = 0;
    // For a run that is over and no longer defined: any definition of its kind will do to settle it. False
    // after the last row.
    virtual bool UseDefinition(std::size_t /*row*/) { return false; }
    // Only after it was loaded.
    virtual const GlobalEvents::DefinitionData& DefinitionData() const = 0;
    virtual engine::Task<bool> WarmupGoogleSheets(engine::CancellationToken) { co_return true; }
    virtual engine::Task<bool> WarmupContent(engine::CancellationToken) { co_return true; }
    // The run's services are bound by now.
    virtual engine::Task<bool> WarmupUI(engine::CancellationToken) { co_return true; }
    // Only for what doesn't end by itself.
    virtual void Cleanup() {}

    const EventCalendarData ContentData;
};

// Finds the definition in its kind's table, a DefinitionContainer.
template <class Definitions>
class WarmupEntityOf : public WarmupEntity {
public:
    using WarmupEntity::WarmupEntity;

    engine::Task<bool> LoadDefinition(engine::CancellationToken) override {
        const auto* table = _globalBalanceService->Get<Definitions>();
        _definition = table ? table->Get(ContentData.GameContentID) : nullptr;
        co_return _definition != nullptr;
    }
    bool UseDefinition(std::size_t row) override {
        const auto* table = _globalBalanceService->Get<Definitions>();
        _definition = table && row < table->Rows().size() ? &table->Rows()[row] : nullptr;
        return _definition != nullptr;
    }
    const typename Definitions::Row& DefinitionData() const override { return *_definition; }

protected:
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;

private:
    const typename Definitions::Row* _definition = nullptr;
};

}
