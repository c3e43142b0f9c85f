#include "features/player/PlayerStatisticPlaytimeRunner.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace Features::Player {

using namespace engine;

Task<> PlayerStatisticPlaytimeRunner::Process() {
    constexpr int stepSeconds = 60;
    const CancellationToken token = _scope->Token();
    for (;;) {
        co_await Seconds(stepSeconds, token);
        const BackEnd::NakamaProfile& profile = _nakamaService->Profile();
        co_await profile.Client->GetAccount(profile.Session).Under(token);
        co_await _playerStatisticManipulateDataService->Add(PlayerStatisticType::Play_Time, stepSeconds);
    }
}

}
