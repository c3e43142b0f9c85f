#include "balance/DuckHuntRewardDataContainer.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "boot/analytics/AnalyticService.hpp"
#include "engine/storage/Files.hpp"
#include "markov/autobattle/AutoBattleRewardChain.hpp"
#include "markov/blackjack/BlackJackMarkovChain.hpp"
#include "markov/blackjack/BorderMeanCalculator.hpp"
#include "markov/blackjack/MarkovMeanValueCalculator.hpp"
#include "markov/chains/ChestRewardChain.hpp"
#include "markov/chains/EventBarRewardChain.hpp"
#include "markov/chains/PlinkoChain.hpp"
#include "support/FixedRandom.hpp"
#include "support/LogCapture.hpp"
#include "tools/odds/SimulatedTable.hpp"

#include <gmock/gmock.h>

using namespace Features::BlackJack;
using namespace Markov;
using testing::ElementsAre;

namespace {

TEST(RareChance, GrowsUntilItIsCertain) {
    for (const auto& [average, maximum] : {std::pair{1, 1}, {3, 5}, {14, 28}, {28, 50}}) {
        EXPECT_NEAR(MarkovMeanValueCalculator::GetScalingFactor(average, maximum).AverageAttempts, average,
                    1e-9);
        MarkovMeanValueCalculator calculator;
        const MeanChanceConfiguration chance{average, maximum};
        calculator.UpdateScalingFactor({chance, chance}, false);
        const FixedRandom unlucky({{~std::uint64_t(0)}});
        for (int attempt = 1; attempt < maximum; ++attempt)
            EXPECT_FALSE(calculator.CanUseAction()) << attempt << " of " << maximum;
        EXPECT_TRUE(calculator.CanUseAction());
        EXPECT_EQ(calculator.ActionCounter(), 0);
    }
}

TEST(RareChance, TakesAnyMaximum) {
    MarkovMeanValueCalculator calculator;
    const MeanChanceConfiguration chance{28, std::numeric_limits<int>::max()};
    calculator.UpdateScalingFactor({chance, chance}, false);
    EXPECT_FALSE(calculator.CanUseAction()) << "the first one of many";
}

class Kingdom final : public engine::Object, public Features::Kingdom::IUpgradeStorage {
public:
    using BiomeData = Features::Kingdom::BiomeData;
    BiomeData& Data() override { return _data; }
    Foundation::IReadonlyProperty<int>& AvailableUpgrades() override { return _count; }
    Foundation::IReadonlyProperty<int>& CurrentUpgradesCount() override { return _count; }
    engine::Task<> Initialize() override { co_return; }
    engine::Task<> Save() override { co_return; }
    engine::Task<bool> TakeStep(Features::Kingdom::BuildingStep) override { co_return false; }
    bool DataExist() const override { return true; }
    BiomeData& GetUpgradeDataFor(int) override { return _data; }
    engine::Task<> AddBiome(BiomeData) override { co_return; }
    engine::Task<> CleanupBiomesData() override { co_return; }
    engine::Task<> CheckBiomeBuildings() override { co_return; }
    engine::Task<> Broke(int, std::string) override { co_return; }
    bool AllMaxLevel() const override { return false; }
    Foundation::IProperty<std::vector<int>>& Discounts() override { return _discounts; }
    void UpdateCurrentUpgradesCount() override {}
    int GetUpgradesCount() const override { return 0; }
    std::int64_t GetSumPriceUpgradesWhoDontBought(int) const override { return LeftToPay; }

    std::int64_t LeftToPay = 5'000'000'000; // more than fits an int

private:
    BiomeData _data;
    Foundation::NotifiedProperty<int> _count;
    Foundation::NotifiedProperty<std::vector<int>> _discounts;
};

class NoSave final : public engine::Object, public IBalanceSaveLoadService {
public:
    engine::Task<> Save() override {
        ++Saves;
        co_return;
    }
    void SaveInBatch() override {}
    void Load() override {}
    void Load(SaveSystem::ISaveReader<BalanceGlobalSaveData>&) override {}
    engine::Task<> Clear() override { co_return; }
    engine::Task<> InitializeAndLoad() override { co_return; }
    void RewriteExistSaveData() override {}

    int Saves = 0;

private:
    engine::Subscription AddOwner(SaveSystem::FieldsOwner<BalanceGlobalSaveData>) override { return {}; }
};

class OutcomeChain : public testing::Test {
protected:
    static bool IsBonus(UniqueResultType result) {
        return result >= UniqueResultType::Jacks && result <= UniqueResultType::Kings;
    }
    BlackJackMarkovChain& Chain() { return _table.Scope().Get<BlackJackMarkovChain>(); }
    BlackJackMarkovProcessData& Data() { return _table.Scope().Get<BlackJackMarkovProcessData>(); }
    Tools::SimulatedTable _table{{}};
};

TEST_F(OutcomeChain, IsKindOncePerDayWhileThePlayerCantPayHisKingdom) {
    _table.Scope().Bind<Kingdom, Features::Kingdom::IUpgradeStorage>();
    _table.Scope().Bind<NoSave, IBalanceSaveLoadService>();
    _table.Scope().Bind<Boot::AnalyticService, Boot::IAnalyticService>();
    auto& money = _table.Scope().Get<Rewards::Wallet>().Money;
    std::vector<std::string> names;
    const auto subscription =
        Chain().OnSwitchChain().Subscribe([&](const auto& name) { names.push_back(name); });

    money.Update(4'999'999'999, 0);
    Chain().Process();
    money.Update(5'000'000'000, 0);
    Chain().Process();
    money.Update(0, 0);
    Chain().Process();
    EXPECT_THAT(names, ElementsAre("IMPROVE", "BASE", "BASE"))
        << "what has ended stays so until the next day";

    Chain().Reset();
    for (int crown = 0; crown < BlackJackMarkovChain::MAX_COUNT_CROWN_BY_SESSION - 1; ++crown)
        Chain().IncreaseCountCrownBySession();
    Chain().Process();
    EXPECT_TRUE(Chain().IsImproveActive());
    Chain().IncreaseCountCrownBySession();
    EXPECT_FALSE(Chain().IsImproveActive());
    EXPECT_EQ(_table.Scope().Get<NoSave>().Saves, 10);
    BalanceGlobalSaveData saved;
    Chain().WriteSave(saved);
    EXPECT_EQ(saved.CountCrownBySession, 10);
    EXPECT_FALSE(saved.IsNewDailySession);
}

TEST_F(OutcomeChain, KeepsBonusesInsideTheBudget) {
    auto& border = _table.Scope().Get<BorderMeanCalculator>();
    Chain().Process();
    Data().CleanUpCap();
    EXPECT_TRUE(border.TryPlayNode(0, {100, 0}));
    EXPECT_FALSE(border.TryPlayNode(1, {100, 0})) << "nothing was staked yet";
    Data().EnergyCap = 5;
    EXPECT_TRUE(border.TryPlayNode(500, {100, 0}));
    EXPECT_FALSE(border.TryPlayNode(501, {100, 0}));

    Data().CoinCap = 1'000'000'000'000;
    std::set<UniqueResultType> results;
    for (int hand = 0; hand < 400; ++hand)
        results.insert(_table.Deal().Result);
    EXPECT_TRUE(std::ranges::none_of(results, IsBonus));
    EXPECT_TRUE(results.contains(UniqueResultType::Nines)) << "who waits for a bonus still wins energy";

    Data().CleanUpCap();
    Data().EnergyCap = 1'000'000;
    EXPECT_TRUE(IsBonus(_table.Deal().Result)) << "it comes with the first hand that has room for it";
}

TEST_F(OutcomeChain, DecidesTheFirstAttacksForThePlayer) {
    std::vector<bool> shields;
    while (shields.size() < 30) {
        Data().CleanUpCap();
        Data().EnergyCap = 1'000'000;
        if (_table.Deal().Result == UniqueResultType::Jacks)
            shields.push_back(Data().IsShieldAttackScenario);
    }
    EXPECT_FALSE(shields[0]);
    EXPECT_TRUE(shields[1]);
    EXPECT_THAT(std::vector(shields.begin() + 2, shields.end()), testing::Contains(false));
}

TEST_F(OutcomeChain, PaysTheHuntsRewardsThatItsShareNames) {
    const auto shots = Balance::TableOf<Balance::DuckHuntRewardDataContainer>(
                           _table.Scope().Get<Balance::IGlobalBalanceService>())
                           .GetReward(_table.Player().Level)
                           .Rewards;
    ASSERT_EQ(shots.size(), 4u);
    const std::map<double, std::vector<std::int64_t>> rewards{{100, shots},
                                                              {91.7, {shots[0], shots[1], shots[2]}},
                                                              {83.3, {shots[0], shots[1], shots[3]}},
                                                              {75, {shots[0], shots[2], shots[3]}},
                                                              {50, {shots[1], shots[2], shots[3]}}};
    for (int hunts = 0; hunts < 50;) {
        Data().CleanUpCap();
        Data().EnergyCap = 1'000'000;
        if (_table.Deal().Result != UniqueResultType::Kings)
            continue;
        ++hunts;
        const double share = std::round(Data().DuckHuntPercentPredictReward * 10) / 10;
        ASSERT_TRUE(rewards.contains(share)) << share;
        EXPECT_EQ(Data().DuckHuntRewards, rewards.at(share)) << share;
    }
}

TEST_F(OutcomeChain, GivesAPlainTotalWhenABonusCantBeDecided) {
    engine::Config<BalanceBlackJackBorderConfiguration>::Replace("blackjack/Borders", {});
    LogCapture log;
    for (int hand = 0; hand < 2000; ++hand) {
        Chain().Process();
        EXPECT_FALSE(IsBonus(Data().Result));
    }
    EXPECT_TRUE(log.Has("gets a plain total: the borders are empty"));
    engine::ConfigFile::Clear();
}

TEST_F(OutcomeChain, NeverPlaysAGraphThatItHasRefused) {
    InstallChestRewardChain(_table.Scope()); // whose graph decides no totals of hands
    _table.Scope().BindAs<MarkovProcessConfiguration>("Base", std::string("Chest"));
    for (int hand = 0; hand < 2; ++hand)
        EXPECT_THROW(Chain().Process(), GraphError);
}

TEST_F(OutcomeChain, AndAllOthersAreBuiltFromTheirFiles) {
    InstallAutoBattleRewardChain(_table.Scope());
    InstallChestRewardChain(_table.Scope());
    InstallEventBarRewardChain(_table.Scope());
    InstallPlinkoChain(_table.Scope());
    for (const auto& file : std::filesystem::directory_iterator(engine::ContentFolder() / "config/markov"))
        EXPECT_NO_THROW(
            _table.Scope().Create<MarkovProcessConfiguration>(file.path().stem().string())->StartNode())
            << file.path().filename();
}

}
