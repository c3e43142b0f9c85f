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

void TournamentTimeService::Initialize(DateTime startTime, DateTime endTime) {
    if (!startTime.IsSet())
        return Log::Tournament::Warn("Enter incorrect time for time service");
    _startTime = startTime;
    _endTime = endTime;
    Update();
    if (!std::exchange(_isWatching, true))
        Watch(_run->Token());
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
