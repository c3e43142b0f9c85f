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
    if (!achievements)
        co_return;
    _achievementsId = achievements->GameContentID;
    const DateTime today = CurrentTime::Now().Date();
    const bool isFirstStart = !_data.LocalAchievementSaveData ||
                              _data.LocalAchievementSaveData->StartDateTime > today; // by a wrong clock
    if (isFirstStart)
        _data.LocalAchievementSaveData = {today, today + std::chrono::days(7)};
    const std::size_t skipped = _data.EventIdsToSkip.size();
    if (today < _data.LocalAchievementSaveData->EndDateTime)
        TagAchievementsToSkip();
    if (isFirstStart || _data.EventIdsToSkip.size() > skipped)
        co_await _saveLoadService->Save();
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
