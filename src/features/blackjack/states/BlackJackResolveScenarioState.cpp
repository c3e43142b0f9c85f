#include "features/blackjack/states/BlackJackResolveScenarioState.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "features/blackjack/states/BlackJackBotsNewsState.hpp"
#include "features/blackjack/states/BlackJackGiveoutRewardsState.hpp"
#include "features/blackjack/states/PreBlackJackCustomRewardsState.hpp"
#include "ui/loading/GameLoadingPanel.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackResolveScenarioState::Enter(CancellationToken token) {
    if (!_scenarios->AnyCanBePlayed())
        co_await Tolerate(_rewardsCreator->BringCoinsHome());
    if (_scenarios->AnyCanBePlayed() || _giveoutRewardsService->RewardsExist())
        co_await Until([this] { return !_panelService->GetOpenedPanel<Ui::GameLoadingPanel>(); }, token);
    if (_scenarios->AnyCanBePlayed())
        EnterNext<PreBlackJackCustomRewardsState>(token);
    else if (_giveoutRewardsService->RewardsExist())
        EnterNext<BlackJackGiveoutRewardsState>(token);
    else
        EnterNext<BlackJackBotsNewsState>(token);
}

}
