#include "features/competitions/tournament/TournamentTimeService.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "features/competitions/tournament/TournamentRanking.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "logging/Log.hpp"

namespace Features::Competitions {

using namespace engine;

namespace {

constexpr double secondsBetweenUpdates = 30;

}

void TournamentTimeService::Initialize(DateTime joined) {
    if (!joined.IsSet())
        return Log::Tournament::Warn("Enter incorrect time for time service");
    const auto& run = _run->ContentData();
    // Or they would earn what takes days within an hour, before the eyes of a late comer.
    const DateTime latest = run.StartDate + (run.EndDate - run.StartDate) / 2;
    _startTime = std::min(joined, latest);
    _endTime = run.EndDate;
    Update();
    if (!std::exchange(_isWatching, true))
        Watch(_run->ContentAliveToken());
}

void TournamentTimeService::Update() {
    _progress = ProgressAt(Foundation::CurrentTime::Now(), _startTime, _endTime);
    OnProgressUpdated.Raise();
}

Task<> TournamentTimeService::Watch(CancellationToken token) {
    while (true) {
        co_await Seconds(secondsBetweenUpdates, token);
        Update();
    }
}

}
