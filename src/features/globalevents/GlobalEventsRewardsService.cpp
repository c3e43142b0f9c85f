#include "features/globalevents/GlobalEventsRewardsService.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IAutoRollService.hpp"

namespace Features::GlobalEvents {

using namespace engine;
using Boot::IGameModesService;

Task<> GlobalEventsRewardsService::ApplyGiveoutLogic(std::function<Task<>()> giveout) {
    const CancellationToken token = _cts.Token();
    const Foundation::SoloControl turn = co_await _turns->ScheduleSolo();
    co_await _gameModesService->WaitForInitializationOf(Boot::GlobalState::LoadBlackJackState, token);
    auto& autoRoll =
        _gameModesService->BlackJack()->Resolve<BlackJack::IAutoRollService>()->AutoRollEnabled();
    if (autoRoll.Value())
        autoRoll.SetValue(false);
    co_await _table->WaitUntilQuiet(token);
    co_await giveout().Under(token);
}

}
