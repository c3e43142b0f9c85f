#include "features/player/PlayerStatisticPlaytimeRunner.hpp"

#include "backend/GameServerClient.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "logging/Log.hpp"

namespace Features::Player {

using namespace engine;

Task<> PlayerStatisticPlaytimeRunner::Process() {
    constexpr int stepSeconds = 60;
    const CancellationToken token = _scope->Token();
    for (;;) {
        co_await Seconds(stepSeconds, token);
        if (!co_await IsServerThere(token))
            co_return;
        co_await _playerStatisticManipulateDataService->Add(PlayerStatisticType::Play_Time, stepSeconds);
    }
}

// An error that nobody waits for would end a raid that is being played.
Task<bool> PlayerStatisticPlaytimeRunner::IsServerThere(CancellationToken token) {
    const BackEnd::NakamaProfile& profile = _nakamaService->Profile();
    try {
        co_await profile.Client->GetAccount(profile.Session).Under(token);
        co_return true;
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        Log::Network::Warn("The minutes are not counted any more: {}", error.what());
        co_return false;
    }
}

}
