#include "features/blackjack/states/DoubleRewardStates.hpp"

#include "tools/api/SimulationCustomData.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;
using namespace Rewards;
using Foundation::MetaDataCreator;

namespace {

constexpr float beforeRewardDelay = 0.41f;

}

Task<> BlackJackDoubleEnergyState::Play(RewardPayloadData won, CancellationToken token) {
    constexpr float afterRewardDelay = 0.55f;
    HideScore();
    _table->SetCardRootPositionForAnimation();
    Tolerate(_animations->FadeBlackJackPanel(true, token));
    const Task<> doubleCards = Tolerate(_animations->PlayDoubleCardsEvent(token));
    CompletionSource<> utc;
    const Task<> credit = Tolerate(Credit(won.AdditionalReward, utc.Wait()));
    co_await Pause(beforeRewardDelay, token);
    PlaySound(AudioClipName::BlackJackCardComboEnergy);
    FadeAllCards(token);
    co_await Tolerate(_animations->RewardAnimation(MachineToken(), std::move(utc)));
    HideScore();
    ResetRewardViews();
    co_await doubleCards;
    co_await credit;
    co_await Pause(afterRewardDelay, token);
    EndState(token);
}

Task<> BlackJackDoubleEnergyState::Credit(SharedReward energy, Task<> moment) {
    co_await WasCancelled(moment);
    co_await _globalRewardsService->ApplyReward(energy, true,
                                                MetaDataCreator::Create("Double energy", energy->Value()));
}

BlackJackDoubleShieldsState::Counts
BlackJackDoubleShieldsState::CalculateRewardsCount(const SharedReward& reward) {
    const std::int64_t won = _deckLevelsService->GetMultipliedValue(reward->Value());
    const std::int64_t room =
        std::max<std::int64_t>(_shieldsService->MaxShield() - _shieldsService->Shields().Value(), 0);
    const std::int64_t shields = std::min(won, room);
    return {.Won = won, .Shields = shields, .Energy = won - shields};
}

Task<> BlackJackDoubleShieldsState::Play(RewardPayloadData won, CancellationToken token) {
    constexpr float afterEnergyDelay = 0.8f;
    HideScore();
    _table->SetCardRootPositionForAnimation();
    Tolerate(_animations->FadeBlackJackPanel(true, token));
    const Task<> doubleCards = Tolerate(_animations->PlayDoubleCardsEvent(token));
    const Counts counts = CalculateRewardsCount(won.AdditionalReward);
    CompletionSource<> firstPump, finalPump;
    const Task<> shieldsCredit = Tolerate(CreditShields(counts.Shields, firstPump.Wait()));
    const Task<> energyCredit = Tolerate(CreditEnergy(counts, finalPump.Wait()));
    co_await Pause(beforeRewardDelay, token);
    FadeAllCards(token);
    co_await Tolerate(_animations->RewardAnimation(counts.Won, counts.Energy > 0, MachineToken(),
                                                   std::move(firstPump), std::move(finalPump)));
    co_await energyCredit;
    HideScore();
    ResetRewardViews();
    if (counts.Energy > 0)
        co_await Pause(afterEnergyDelay, token);
    co_await doubleCards;
    co_await shieldsCredit;
    EndState(token);
}

template <class Reward>
Task<> BlackJackDoubleShieldsState::Credit(std::int64_t count) {
    return _globalRewardsService->ApplyReward(
        std::make_shared<Reward>(count), false,
        MetaDataCreator::Create("Double Shields", std::to_string(count)));
}

Task<> BlackJackDoubleShieldsState::CreditShields(std::int64_t count, Task<> firstPump) {
    if (count > 0)
        co_await Credit<ShieldsReward>(count);
    co_await WasCancelled(firstPump);
    _screen->UpdateShieldsView();
}

Task<> BlackJackDoubleShieldsState::CreditEnergy(Counts counts, Task<> finalPump) {
    constexpr float afterShieldsDelay = 0.2f;
    if (counts.Energy == 0)
        co_return;
    const auto turn = std::make_shared<Tools::SimulationCustomData>();
    turn->Description = "EnergyInsteadOfShield";
    turn->Rewards.push_back(std::make_shared<EnergyReward>(counts.Won));
    _gameSimulator->AddLog(turn);
    co_await WasCancelled(finalPump);
    co_await Pause(afterShieldsDelay, MachineToken());
    PlaySound(AudioClipName::BlackJackMergeJumpEnergy);
    co_await Tolerate(_animations->PlayEnergyBonusAnimation(counts.Energy, MachineToken()));
    co_await Credit<EnergyReward>(counts.Energy);
}

}
