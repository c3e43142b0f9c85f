#include "features/eventbar/EventBarService.hpp"

#include "features/eventbar/CardEventProbabilitiesData.hpp"
#include "logging/Log.hpp"

#include <algorithm>

namespace Features::EventBar {

using namespace engine;

Task<> EventBarService::SetHearthPoints(int count) {
    _record.EventBarSaveData.EventCounter = count;
    return Save();
}

Task<> EventBarService::SetRewardIndex(int index) {
    _record.EventBarSaveData.RewardIndex = index;
    return Save();
}

Task<> EventBarService::Claim(int points, int nextIndex) {
    _record.EventBarSaveData = {EventProgressCounter() - points, nextIndex, Progress().ClaimsCount + 1};
    return Save();
}

std::string EventBarService::ClaimId() const {
    return fmt::format("event-bar {} {}", _record.Id, Progress().ClaimsCount);
}

int EventBarService::ResolveHearthPointsCountToAdd(int cardsCount) const {
    const auto& rows = _luckyService->CardsEventsProbabilities();
    const auto row = std::ranges::find(rows, cardsCount, &CardEventProbabilitiesData::Result);
    if (row != rows.end())
        return row->Reward;
    Log::EventBar::Error("No points are set for {} event cards, they bring none", cardsCount);
    return 0;
}

Task<> EventBarService::Initialize(GlobalEvents::EventCalendarData calendarData, float multiplier) {
    if (const std::string id = GenerateId(calendarData); _record.Id != id) {
        Log::EventBar::Debug("Start New Event bar {0}", NameOf(calendarData.GameContentType));
        _record = {.Id = id, .DateTime = calendarData.StartDate, .MultiplierPoints = multiplier};
    }
    return _eventBarRewardsService->Initialize(multiplier);
}

}
