#include "features/raids/attack/BiomeAttackResultState.hpp"

#include "balance/BiomeAttackDataContainer.hpp"
#include "boot/GameModeStateMachine.hpp"
#include "features/raids/attack/BiomeAttackGamePanelPresenter.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

namespace Features::Raids {

using namespace engine;
using Global::PanelName;

Task<> BiomeAttackResultState::Enter(CancellationToken token) {
    const bool isShield =
        _gameModesService->BlackJack()->Resolve<Markov::BlackJackMarkovProcessData>()->IsShieldAttackScenario;
    const auto& row =
        Balance::TableOf<Balance::BiomeAttackDataContainer>(*_globalBalanceService)
            .GetRewardByCardLevel(_cards->ClaimedLevel(Progression::KingdomAdvancementCardType::Attack));
    const std::int64_t won = isShield ? row.Lose : row.Win;
    const std::int64_t payout = _raid->PayoutOf(won);
    _questService->HandleProgressQuest(Progression::QuestType::Attack, int(_raid->Bet()));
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
