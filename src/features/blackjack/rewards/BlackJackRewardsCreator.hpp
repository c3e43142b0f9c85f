#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackRewardsCreator.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "features/blackjack/rewards/HandPayment.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/icons/IIconService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "presentation/texts/IDisappearingTextService.hpp"
#include "rewards/items/CoinSounds.hpp"
#include "rewards/items/RewardCounters.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "tools/api/IGameSimulator.hpp"

namespace Features::BlackJack {

class BlackJackRewardsCreator final : public engine::Object, public IBlackJackRewardsCreator {
public:
    engine::Task<> ProcessReward(Rewards::SharedReward reward, std::string description) override;
    engine::Task<> BringCoinsHome() override;

private:
    engine::Task<> FlyHome();
    void Log(const Rewards::SharedReward& reward, std::string description);
    // Ends when the first coins are in the purse.
    engine::Task<> Show(std::shared_ptr<Rewards::MoneyReward> reward, std::int64_t coins, int flyingCoins);
    void Burst(engine::Vector3 place, int coins);
    engine::Task<> FlyCoins(engine::Ref<engine::Transform> from, Rewards::SharedReward reward, int count);

    engine::Task<> _wayHome;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<HandPayment> _payment;
    engine::Inject<IBlackJackRuntimeService> _runtimeService;
    engine::Inject<ScoreCounter> _scoreCounter;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Presentation::IDisappearingTextService> _disappearingTextService;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Presentation::IIconService> _iconService;
    engine::Inject<Rewards::RewardCounters> _counters;
    engine::Inject<Rewards::CoinSounds> _coinSounds;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
};

}
