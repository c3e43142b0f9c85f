#include "features/globalevents/RunSettlement.hpp"

#include "engine/base/AtEnd.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "logging/Log.hpp"

#include <algorithm>
#include <ranges>

namespace Features::GlobalEvents {

using namespace engine;
using Foundation::CurrentTime;

namespace {

auto IsRun(const EventCalendarData& run) {
    return [kind = run.GameContentType, id = GenerateId(run)](const KnownRun& known) {
        return known.GameContentType == kind && GenerateId(known) == id;
    };
}

bool Overlap(const EventCalendarData& run, const EventCalendarData& row) {
    return run.GameContentType == row.GameContentType && run.GameContentID == row.GameContentID &&
           run.StartDate < row.EndDate && row.StartDate < run.EndDate;
}

// No calendar knows what testers start.
bool GoesOn(const KnownRun& run) {
    const bool isByHand = GameContentKinds::StartOf(run.GameContentType) == GameContentKinds::Start::ByHand;
    return (run.IsInCalendar || isByHand) && run.EndDate >= CurrentTime::Now();
}

}

void RunSettlement::Recognize(std::vector<EventCalendarData>& rows) {
    for (KnownRun& run : _runs) {
        const auto row = std::ranges::min_element(rows, {}, [&run](const EventCalendarData& row) {
            return Overlap(run, row) ? std::chrono::abs(row.StartDate - run.StartDate) : TimeSpan::max();
        });
        if (row == rows.end() || !Overlap(run, *row))
            continue;
        row->StartDate = run.StartDate;
        run.EndDate = row->EndDate;
        run.Context = row->Context;
        run.IsInCalendar = true;
    }
}

void RunSettlement::Remember(const GameContentEntity& entity) {
    const KnownRun run{entity.ContentData(), !dynamic_cast<const IOwingRun*>(&entity)};
    const ContentType kind = run.GameContentType;
    if (KnownRun* last = LastOf(kind); last && IsRun(run)(*last))
        last->IsSettled = run.IsSettled;
    else {
        constexpr int remembered = 2; // as many as the kind's stored object has records of
        std::erase_if(_runs, IsRun(run));
        _runs.push_back(run);
        auto tooMany = std::ranges::count(_runs, kind, &KnownRun::GameContentType) - remembered;
        std::erase_if(_runs, [&](const KnownRun& each) {
            return each.GameContentType == kind && each.IsSettled && tooMany-- > 0;
        });
    }
    _save->Save();
}

KnownRun* RunSettlement::LastOf(ContentType contentType) {
    const auto runs = _runs | std::views::reverse;
    const auto last = std::ranges::find(runs, contentType, &KnownRun::GameContentType);
    return last == runs.end() ? nullptr : &*last;
}

bool RunSettlement::IsOpen(ContentType contentType) {
    const KnownRun* last = LastOf(contentType);
    return last && last->EndDate >= CurrentTime::Now();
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
    co_await MarkSettled(data);
}

Task<> RunSettlement::SettleGone() {
    for (const KnownRun& run : std::vector(_runs)) {
        if (run.IsSettled || GoesOn(run))
            continue;
        try {
            co_await SettleLate(run);
            co_await MarkSettled(run);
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

Task<> RunSettlement::MarkSettled(EventCalendarData run) {
    const auto known = std::ranges::find_if(_runs, IsRun(run));
    if (known == _runs.end())
        return {};
    known->IsSettled = true;
    return _save->Save();
}

}
