#include "features/progression/achievements/LocalGameContentEventsService.hpp"

#include "features/globalevents/EventCalendarContainer.hpp"
#include "features/progression/achievements/LocalEventsDataContainer.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "logging/Log.hpp"

#include <algorithm>

namespace Features::Progression {

using namespace engine;
using Foundation::CurrentTime;
using GlobalEvents::ContentType;
using GlobalEvents::EventCalendarContainer;
using GlobalEvents::EventCalendarData;

Task<> LocalGameContentEventsService::Initialize() {
    const LocalEventsData* achievements =
        Balance::TableOf<LocalEventsDataContainer>(*_globalBalanceService).Get(ContentType::Achievements);
    if (!achievements) {
        Log::Achievements::Warn("{} names none, a new player's first week has no achievements",
                                LocalEventsDataContainer::TableName);
        co_return;
    }
    _achievementsId = achievements->GameContentID;
    const DateTime today = CurrentTime::Now().Date();
    ChooseWeek(today);
    if (today < _data.LocalAchievementSaveData->EndDateTime)
        TagAchievementsToSkip();
    co_await _saveLoadService->Save();
}

// Either the week that begins later or today has a wrong date. Only the days to come tell which.
void LocalGameContentEventsService::ChooseWeek(DateTime today) {
    constexpr TimeSpan day = std::chrono::days(1); // by so much a flight west turns the date back
    auto& week = _data.LocalAchievementSaveData;
    auto& earlier = _data.EarlierWeeks;
    const auto todays =
        std::ranges::find_if(earlier, [today](const auto& each) { return each.Contains(today); });
    if (!week)
        week.emplace(today);
    else if (todays != earlier.end())
        std::swap(*week, *todays);
    else if (week->StartDateTime > today + day)
        earlier = {std::exchange(*week, {today})};
    else if (week->EndDateTime <= today)
        earlier.clear();
    if (!week->EndDateTime.IsSet())
        week->EndDateTime = week->StartDateTime + 7 * day;
}

void LocalGameContentEventsService::TagAchievementsToSkip() {
    const auto& calendar =
        Balance::TableOf<EventCalendarContainer>(*_globalBalanceService, EventCalendarContainer::Events);
    const DateTime now = CurrentTime::Now();
    for (const EventCalendarData& run : calendar.Get()) {
        const std::string id = GenerateId(run);
        if (run.GameContentType != ContentType::Achievements || run.StartDate > now || run.EndDate <= now ||
            IsEventNeedToSkip(id))
            continue;
        Log::GlobalEvent::Debug("Tag Event to skip {}", id);
        _data.EventIdsToSkip.push_back(id);
    }
}

std::vector<EventCalendarData> LocalGameContentEventsService::LocalRuns() const {
    if (_achievementsId.empty() || !_data.LocalAchievementSaveData)
        return {};
    const auto& [start, end] = *_data.LocalAchievementSaveData;
    if (CurrentTime::Now() >= end)
        return {};
    return {{ContentType::Achievements, _achievementsId, start, end, ""}};
}

bool LocalGameContentEventsService::IsEventNeedToSkip(const std::string& id) const {
    return std::ranges::count(_data.EventIdsToSkip, id) > 0;
}

}
