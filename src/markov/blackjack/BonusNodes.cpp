#include "markov/blackjack/BonusNodes.hpp"

#include "balance/BalanceTables.hpp"
#include "balance/BiomeAttackDataContainer.hpp"
#include "balance/DuckHuntRewardDataContainer.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "engine/config/Config.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/player/IPlayerService.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "features/raids/IFakePlayersService.hpp"
#include "foundation/math/RandomExtensions.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "logging/Log.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "markov/blackjack/BorderMeanCalculator.hpp"
#include "markov/engine/MarkovTypes.hpp"
#include "rewards/lucky/ILuckyService.hpp"

#include <map>
#include <numeric>

namespace Markov {

using engine::Inject;
using Features::BlackJack::UniqueResultType;
using Features::Progression::KingdomAdvancementCardType;

namespace {

using Borders = engine::Config<BalanceBlackJackBorderConfiguration>;

// Runs after its pair was drawn. Where the budget has no room for what the mode can pay, the hand loses the
// pair and is decided without it, and a later one gets it.
class BonusScenarioNode : public MarkovNode {
public:
    explicit BonusScenarioNode(Borders borders) : _borders(std::move(borders)) {}
    void Execute() override;

protected:
    // What the mode pays at the lowest bet.
    virtual double Worth() const = 0;
    virtual void DecidePayout() = 0;

    int CardLevel(KingdomAdvancementCardType type) const { return _cards->ClaimedLevel(type); }

    Inject<BlackJackMarkovProcessData> _data;
    Inject<Balance::IGlobalBalanceService> _globalBalanceService;

private:
    const Borders _borders;
    Inject<BorderMeanCalculator> _borderMeanCalculator;
    Inject<Features::BlackJack::IDeckLevelsService> _deckLevelsService;
    Inject<Features::Kingdom::IBiomeService> _biomeService;
    Inject<Features::Progression::IKingdomAdvancementDataService> _cards;
    Inject<Rewards::ILuckyService> _luckyService;
};

void BonusScenarioNode::Execute() {
    const double currency = Worth() * double(_deckLevelsService->GetMultiplier()) + double(_data->CoinCap);
    const MeanBorderData& border = _borders->OfKingdom(_biomeService->GetCurrentKingdomLevel());
    _data->IsMiniGameOwed = !_borderMeanCalculator->TryPlayNode(currency, border);
    if (_data->IsMiniGameOwed) {
        Log::Balance::Debug("{0} SKIPPED", ID);
        return _data->CleanUp();
    }
    DecidePayout();
    Foundation::Tolerate<Log::Balance>(
        "The bonus costs no luck:",
        _luckyService->HandleLucky("Subtract Lucky", Rewards::LuckyTransactionType::Subtract, 1));
}

struct AttackScenarioBalanceData {
    float Chance = 0; // percent
    bool CanBe = false;
};
BOOST_DESCRIBE_STRUCT(AttackScenarioBalanceData, (), (Chance, CanBe))

struct AttackScenarioChancesConfiguration {
    std::vector<AttackScenarioBalanceData> Chances;
    Markov::Borders Borders;
};
BOOST_DESCRIBE_STRUCT(AttackScenarioChancesConfiguration, (), (Chances, Borders))

// Decides whether a shield stops the attack. The first one of a player always succeeds, the second never.
class CalculateAttackMiniGameScenario final : public BonusScenarioNode {
public:
    using Settings = AttackScenarioChancesConfiguration;

    explicit CalculateAttackMiniGameScenario(Settings settings)
        : BonusScenarioNode(settings.Borders),
          _chances(std::move(settings.Chances)) {}

private:
    double Worth() const override {
        const auto& row = Balance::TableOf<Balance::BiomeAttackDataContainer>(*_globalBalanceService)
                              .GetRewardByCardLevel(CardLevel(KingdomAdvancementCardType::Attack));
        return double(_data->IsShieldAttackScenario ? row.Lose : row.Win);
    }
    void DecidePayout() override {
        const int attacks = _playerService.Find() ? _playerService->AttacksCount() : 0;
        if (attacks < 2)
            _data->IsShieldAttackScenario = attacks == 1;
        else if (const auto drawn = Foundation::RandomExtensions::PercentRoll(_chances))
            _data->IsShieldAttackScenario = drawn->CanBe;
        Log::Balance::Debug("{0} | HAS SHIELD {1}", engine::NameOf(_data->Result),
                            _data->IsShieldAttackScenario);
    }

    const std::vector<AttackScenarioBalanceData> _chances;
    Inject<Features::Player::IPlayerService> _playerService;
};

struct PredictedRewardChance {
    float PredictReward = 100; // percent of the whole
    float Chance = 0;          // percent
};
BOOST_DESCRIBE_STRUCT(PredictedRewardChance, (), (PredictReward, Chance))

struct PredictedRewardConfiguration {
    std::vector<PredictedRewardChance> Chances;
    Markov::Borders Borders;
};
BOOST_DESCRIBE_STRUCT(PredictedRewardConfiguration, (), (Chances, Borders))

float DrawPredictedReward(const std::vector<PredictedRewardChance>& chances) {
    const auto drawn = Foundation::RandomExtensions::PercentRoll(chances);
    if (drawn)
        return drawn->PredictReward;
    Log::Balance::Debug("Out of range predict{0} {1}", drawn.Sum, drawn.Drawn);
    return 100;
}

// Decides which share of its money a robbery finds. The first one finds all.
class CalculateRobberyMiniGameScenarioNode final : public BonusScenarioNode {
public:
    using Settings = PredictedRewardConfiguration;

    explicit CalculateRobberyMiniGameScenarioNode(Settings settings)
        : BonusScenarioNode(settings.Borders),
          _chances(std::move(settings.Chances)) {}

private:
    double Worth() const override {
        const std::int64_t money = _fakePlayersService.Find() ? _fakePlayersService->CountStealMoney() : 0;
        return double(_data->RobberyPercentPredictReward) / 100 * double(money);
    }
    void DecidePayout() override {
        const bool isFirst = !_playerService.Find() || _playerService->GatesRobberyCount() == 0;
        _data->RobberyPercentPredictReward = isFirst ? 100 : DrawPredictedReward(_chances);
        Log::Balance::Debug("{0} | Predict percents for Rewards = {1}", engine::NameOf(_data->Result),
                            _data->RobberyPercentPredictReward);
    }

    const std::vector<PredictedRewardChance> _chances;
    Inject<Features::Raids::IFakePlayersService> _fakePlayersService;
    Inject<Features::Player::IPlayerService> _playerService;
};

// Decides which of the four rewards a hunt pays.
class CalculateDuckHuntMiniGameScenarioNode final : public BonusScenarioNode {
public:
    using Settings = PredictedRewardConfiguration;

    explicit CalculateDuckHuntMiniGameScenarioNode(Settings settings)
        : BonusScenarioNode(settings.Borders),
          _chances(std::move(settings.Chances)) {}

private:
    const std::vector<std::int64_t>& Rewards() const {
        return Balance::TableOf<Balance::DuckHuntRewardDataContainer>(*_globalBalanceService)
            .GetReward(CardLevel(KingdomAdvancementCardType::Royal_hunt))
            .Rewards;
    }
    double Worth() const override {
        const auto& rewards = Rewards();
        return _data->DuckHuntPercentPredictReward / 100 *
               double(std::accumulate(rewards.begin(), rewards.end(), std::int64_t{}));
    }
    void DecidePayout() override;

    const std::vector<PredictedRewardChance> _chances;
};

void CalculateDuckHuntMiniGameScenarioNode::DecidePayout() {
    static const std::map<float, std::vector<std::size_t>> paidPlaces{{100.0f, {0, 1, 2, 3}},
                                                                      {91.7f, {0, 1, 2}},
                                                                      {83.3f, {0, 1, 3}},
                                                                      {75.0f, {0, 2, 3}},
                                                                      {50.0f, {1, 2, 3}}};
    const float percent = DrawPredictedReward(_chances);
    _data->DuckHuntRewards.clear();
    for (const std::size_t place : paidPlaces.at(percent))
        _data->DuckHuntRewards.push_back(Rewards().at(place));
    _data->DuckHuntPercentPredictReward = double(percent);
    Log::Editor::Debug("{0} | Predict percents for Rewards = {1}", engine::NameOf(_data->Result), percent);
}

}

void AddBonusNodes() {
    Balance::BalanceTables::Add<Balance::BiomeAttackDataContainer>();
    Balance::BalanceTables::Add<Balance::DuckHuntRewardDataContainer>();
    MarkovTypes::AddNodes<CalculateAttackMiniGameScenario, CalculateRobberyMiniGameScenarioNode,
                          CalculateDuckHuntMiniGameScenarioNode>();
}

}
