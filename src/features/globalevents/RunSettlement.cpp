#include "features/globalevents/RunSettlement.hpp"

#include "engine/base/AtEnd.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "logging/Log.hpp"

#include <algorithm>

namespace Features::GlobalEvents {

using namespace engine;

namespace {

EventCalendarData RunOf(const OpenRun& run) {
    return {ContentType(run.GameContentType), run.GameContentID, run.StartDate, run.EndDate, run.Context};
}

auto IsRun(const EventCalendarData& run) {
    return [id = GenerateId(run)](const OpenRun& open) { return GenerateId(RunOf(open)) == id; };
}

}

Task<> RunSettlement::Remember(const GameContentEntity& run) {
    const EventCalendarData& data = run.ContentData();
    if (!dynamic_cast<const IOwingRun*>(&run) || std::ranges::any_of(_runs, IsRun(data)))
        return {};
    _runs.push_back(
        {int(data.GameContentType), data.GameContentID, data.StartDate, data.EndDate, data.Context});
    return _save->Save();
}

Task<> RunSettlement::Settle(Ref<GameContentEntity> run) {
    auto* owing = dynamic_cast<IOwingRun*>(&*run);
    if (!owing)
        co_return;
    const EventCalendarData data = run->ContentData();
    co_await owing->PayRest();
    if (_giveoutRewardsService->RewardsExist())
        _globalEventsRewardsService->ApplyGiveoutLogic(
            [&giveout = *_giveoutRewardsService] { return giveout.PlayRewardsGiveout(); });
    co_await Forget(data);
}

Task<> RunSettlement::SettleEnded() {
    for (const OpenRun& open : std::vector(_runs)) {
        const EventCalendarData run = RunOf(open);
        if (run.EndDate >= Foundation::CurrentTime::Now())
            continue;
        try {
            co_await SettleLate(run);
            co_await Forget(run);
        } catch (const Cancelled&) {
            throw;
        } catch (const std::exception& error) { // the next start tries it again
            Log::GlobalEvent::Error("What {} still owes could not be paid: {}", GenerateId(run),
                                    error.what());
        }
    }
}

Task<> RunSettlement::SettleLate(EventCalendarData run) {
    const Share<GameContentEntity> entity = GameContentKinds::Create(*_project, run);
    auto* owing = dynamic_cast<IOwingRun*>(entity.Get());
    if (!owing)
        co_return;
    const AtEnd close([&entity] { entity->Close(); });
    if (!co_await entity->PrepareForRecord())
        throw std::runtime_error("its tables are gone");
    co_await owing->LoadRecord();
    co_await owing->PayRest();
}

Task<> RunSettlement::Forget(EventCalendarData run) {
    return std::erase_if(_runs, IsRun(run)) > 0 ? _save->Save() : Task<>();
}

}
