#include "features/blackjack/states/BlackJackDoubleShieldsState.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/blackjack/states/BlackJackDoubleShieldsTutorialState.hpp"
#include "tools/api/SimulationCustomData.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;
using namespace Rewards;

namespace {

constexpr float beforeRewardDelay = 0.41f;

}

Task<> BlackJackDoubleShieldsState::Play(RewardPayloadData, CancellationToken token) {
    constexpr float afterEnergyDelay = 0.8f;
    HideScore();
    _table->SetCardRootPositionForAnimation();
    Tolerate(_animations->FadeBlackJackPanel(true, token));
    const Task<> doubleCards = Tolerate(_animations->PlayDoubleCardsEvent(token));
    const HandPrize prize = _payment->Prize();
    CompletionSource<> firstPump, finalPump;
    const Task<> shieldsCredit = ShowShields(firstPump.Wait());
    const Task<> energyCredit = Tolerate(ShowEnergy(prize.Shields, prize.Energy, finalPump.Wait()));
    co_await WasCancelled(Pause(beforeRewardDelay, token));
    FadeAllCards(token);
    co_await Tolerate(_animations->RewardAnimation(prize.Shields + prize.Energy, prize.Energy > 0,
                                                   MachineToken(), std::move(firstPump),
                                                   std::move(finalPump)));
    co_await energyCredit;
    HideScore();
    ResetRewardViews();
    if (prize.Energy > 0)
        co_await WasCancelled(Pause(afterEnergyDelay, token));
    co_await doubleCards;
    co_await shieldsCredit;
    EndState(token);
}

Task<> BlackJackDoubleShieldsTutorialState::Play(RewardPayloadData won, CancellationToken token) {
    const Task<> shown = BlackJackDoubleShieldsState::Play(std::move(won), std::move(token));
    _tutorialService->CompleteTutorial(Presentation::StageId::BlackJackDoubleShields);
    return shown;
}

Task<> BlackJackDoubleShieldsState::ShowShields(Task<> firstPump) {
    _wallet->Shields.ShowWinnings();
    co_await WasCancelled(firstPump);
    _screen->UpdateShieldsView();
}

Task<> BlackJackDoubleShieldsState::ShowEnergy(std::int64_t shields, std::int64_t energy, Task<> finalPump) {
    constexpr float afterShieldsDelay = 0.2f;
    if (energy == 0)
        co_return;
    const auto turn = std::make_shared<Tools::SimulationCustomData>();
    turn->Description = "EnergyInsteadOfShield";
    turn->Rewards.push_back(std::make_shared<EnergyReward>(shields + energy));
    _gameSimulator->AddLog(turn);
    co_await WasCancelled(finalPump);
    co_await WasCancelled(Pause(afterShieldsDelay, MachineToken()));
    PlaySound(AudioClipName::BlackJackMergeJumpEnergy);
    co_await Tolerate(_animations->PlayEnergyBonusAnimation(energy, MachineToken()));
    _wallet->Energy.ShowWinnings();
}

}
