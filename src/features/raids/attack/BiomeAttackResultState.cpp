#include "features/raids/attack/BiomeAttackResultState.hpp"

#include "balance/BiomeAttackDataContainer.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "boot/GameModeStateMachine.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "features/raids/attack/BiomeAttackGamePanelPresenter.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

namespace Features::Raids {

using namespace engine;
using Global::PanelName;

std::int64_t BiomeAttackResultState::CoinsOf(Scope& table) {
    const int level = table.Get<Progression::IKingdomAdvancementDataService>().ClaimedLevel(
        Progression::KingdomAdvancementCardType::Attack);
    const auto& row =
        Balance::TableOf<Balance::BiomeAttackDataContainer>(table.Get<Balance::IGlobalBalanceService>())
            .GetRewardByCardLevel(level);
    return table.Get<Markov::BlackJackMarkovProcessData>().IsShieldAttackScenario ? row.Lose : row.Win;
}

Task<> BiomeAttackResultState::Enter(CancellationToken token) {
    Scope& table = _gameModesService->BlackJack()->Container();
    const bool isShield = table.Get<Markov::BlackJackMarkovProcessData>().IsShieldAttackScenario;
    const std::int64_t won = CoinsOf(table);
    const std::int64_t payout = _raid->PayoutOf(won);
    Foundation::Tolerate<Log::Gameplay>("After an attack:", Settle(payout));
    co_await ShowResult(isShield, won, payout, token);
    if (!token.IsCancelled())
        _raid->Leave(PanelName::BiomeAttackGamePanel);
}

Task<> BiomeAttackResultState::Settle(std::int64_t payout) {
    co_await _raid->Pay(payout, Foundation::MetaDataCreator::Create("BiomeAttack", "Result"));
    co_await _playerService->IncrementAttacksCount();
}

Task<> BiomeAttackResultState::ShowResult(bool isShield, std::int64_t won, std::int64_t payout,
                                          CancellationToken token) {
    auto& presenter =
        _panelService->GetPanelPresenter<BiomeAttackGamePanelPresenter>(PanelName::BiomeAttackGamePanel);
    const auto panel = presenter.Panel();
    return _raid->ShowSum(presenter.ShowReward(isShield), won, payout, panel->Reward, panel->NextButton,
                          std::move(token));
}

}
