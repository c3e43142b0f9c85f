#include "features/blackjack/rewards/BlackJackRewardsCreator.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/tasks/Pace.hpp"
#include "foundation/scene/Actor.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "logging/Log.hpp"
#include "tools/api/SimulationTurnData.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;
using namespace Rewards;

namespace {

constexpr float textScale = 1.5f;
// The hand lies there with what it won before the coins leave for the purse.
constexpr double secondsToRead = 0.4;

}

Task<> BlackJackRewardsCreator::ProcessReward(SharedReward reward, std::string description) {
    const auto money = std::dynamic_pointer_cast<MoneyReward>(reward);
    if (!money)
        co_return;
    Log(money, std::move(description));
    const AtEnd counted([this] { _wallet->Money.ShowWinnings(); });
    const HandPrize& hand = _payment->Prize();
    co_await Show(money, money->MoneyRewardAmount * hand.Bet,
                  hand.Score ? hand.Score->CoinsCountForEffect : 1);
}

Task<> BlackJackRewardsCreator::BringCoinsHome() {
    if (_wayHome.IsFinished())
        _wayHome = FlyHome();
    return _wayHome;
}

Task<> BlackJackRewardsCreator::FlyHome() {
    constexpr int flyingCoins = 40;
    const std::int64_t coins = _wallet->Money.Winnings();
    if (coins == 0)
        co_return;
    const AtEnd counted([this] { _wallet->Money.ShowWinnings(); });
    co_await Show(std::make_shared<MoneyReward>(coins), coins, flyingCoins);
}

void BlackJackRewardsCreator::Log(const SharedReward& reward, std::string description) {
    const auto turn = std::make_shared<Tools::SimulationTurnData>();
    turn->Score = _scoreCounter->Balance().Value();
    turn->Reward = reward;
    turn->Description = description.empty() ? "Score Reward" : std::move(description);
    turn->Bet = _payment->Prize().Bet;
    _gameSimulator->AddLog(turn);
}

Task<> BlackJackRewardsCreator::Show(std::shared_ptr<MoneyReward> reward, std::int64_t coins,
                                     int flyingCoins) {
    const Ref<Foundation::Actor> scoreView = _runtimeService->GameScoreView();
    if (!scoreView)
        co_return; // nobody looks
    const Ref<Transform> score = scoreView->GetTransform();
    const Vector3 position = score->Position();
    const std::string amount =
        "<sprite=icons/coin> +" + Foundation::TextToLettersConverter::FormatWithSpace(coins);
    if (dynamic_cast<const BlackJackReward*>(reward.get()))
        _disappearingTextService->ShowMessageWithTitle(amount, position, textScale);
    else
        _disappearingTextService->ShowMessage(amount, position, textScale);
    co_await Pause(secondsToRead);
    _coinSounds->Play(coins);
    if (!dynamic_cast<const BlackJackReward*>(reward.get())) // 21 has a show of its own
        Burst(position, flyingCoins);
    co_await FlyCoins(score, reward, flyingCoins);
    _soundsService->PlayAudio(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayMoveCollectCoins,
                              SoundType::Sound);
}

void BlackJackRewardsCreator::Burst(Vector3 place, int coins) {
    const Ref<EffectPlayer> effect = _effectsService->GetEffect(EffectName::MoneyWithPoof);
    if (!effect)
        return;
    effect->GetTransform().SetPosition(place);
    for (ParticleSystem* particles : effect->Holder().GetAllInChildren<ParticleSystem>())
        particles->Settings().MaximumCount = coins;
    effect->Play();
}

Task<> BlackJackRewardsCreator::FlyCoins(Ref<Transform> from, SharedReward reward, int count) {
    const SpriteHandle coin = co_await _iconService->Get(reward, {});
    co_await _flyingEffectsService->PlayBoilingFlyingElements(from, _counters->PlaceFor(reward), coin, count);
}

}
