#include "features/blackjack/rewards/BlackJackRewardsCreator.hpp"

#include "foundation/scene/Actor.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "logging/Log.hpp"
#include "tools/api/SimulationTurnData.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;
using namespace Rewards;
using Foundation::MetaDataCreator;

namespace {

constexpr float textScale = 1.5f;

}

Task<> BlackJackRewardsCreator::ProcessReward(SharedReward reward, std::string description) {
    if (!reward)
        co_return;
    Log(reward, std::move(description));
    if (const auto* money = dynamic_cast<const MoneyReward*>(reward.get())) {
        _wallet->Money.ShowWinnings();
        co_return Show(*money);
    }
    co_await _globalRewardsService->ApplyReward(
        reward, true,
        MetaDataCreator::Create("BlackJack", fmt::format("Reward {}", _scoreCounter->Balance().Value())));
}

void BlackJackRewardsCreator::Log(const SharedReward& reward, std::string description) {
    const auto turn = std::make_shared<Tools::SimulationTurnData>();
    turn->Score = _scoreCounter->Balance().Value();
    turn->Reward = reward;
    turn->Description = description.empty() ? "Score Reward" : std::move(description);
    turn->Bet = _deckLevelsService->GetMultiplier();
    _gameSimulator->AddLog(turn);
}

void BlackJackRewardsCreator::Show(const MoneyReward& reward) {
    const Ref<Foundation::Actor> scoreView = _runtimeService->GameScoreView();
    if (!scoreView)
        return; // nobody looks
    _soundsService->PlayAudio(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayCollectCoins,
                              SoundType::Sound);
    const Vector3 position = scoreView->GetTransform().Position();
    const std::string amount = Foundation::TextToLettersConverter::FormatWithSpace(
        _deckLevelsService->GetMultipliedValue(reward.MoneyRewardAmount));
    if (dynamic_cast<const BlackJackReward*>(&reward))
        return _disappearingTextService->ShowMessageWithTitle(amount, position, textScale);
    _disappearingTextService->ShowMessage(amount, position, textScale);
    PlayCoins(position);
}

void BlackJackRewardsCreator::PlayCoins(Vector3 position) {
    const Ref<EffectPlayer> effect = _effectsService->GetEffect(EffectName::MoneyWithPoof);
    if (!effect)
        return;
    effect->GetTransform().SetPosition(position);
    if (auto* particles = effect->Holder().GetInChildren<ParticleSystem>()) {
        const auto score = _rewardsService->GetScoreReward(_scoreCounter->Balance().Value());
        particles->Settings().MaximumCount = score ? score->CoinsCountForEffect : 0;
    }
    effect->Play();
}

}
