#include "features/blackjack/states/BlackJackDoubleEnergyState.hpp"

#include "engine/tasks/Pace.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;
using namespace Rewards;

namespace {

constexpr float beforeRewardDelay = 0.41f;

}

Task<> BlackJackDoubleEnergyState::Play(RewardPayloadData, CancellationToken token) {
    constexpr float afterRewardDelay = 0.55f;
    HideScore();
    _table->SetCardRootPositionForAnimation();
    Tolerate(_animations->FadeBlackJackPanel(true, token));
    const Task<> doubleCards = Tolerate(_animations->PlayDoubleCardsEvent(token));
    CompletionSource<> utc;
    const Task<> credit = ShowEnergy(utc.Wait());
    co_await WasCancelled(Pause(beforeRewardDelay, token));
    PlaySound(AudioClipName::BlackJackCardComboEnergy);
    FadeAllCards(token);
    co_await Tolerate(_animations->RewardAnimation(MachineToken(), std::move(utc)));
    HideScore();
    ResetRewardViews();
    co_await doubleCards;
    co_await credit;
    co_await WasCancelled(Pause(afterRewardDelay, token));
    EndState(token);
}

Task<> BlackJackDoubleEnergyState::ShowEnergy(Task<> moment) {
    co_await WasCancelled(moment);
    _table->ShowWonEnergy(_payment->Prize().Energy);
    _wallet->Energy.ShowWinnings();
}

}
