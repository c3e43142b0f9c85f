#include "balance/BalanceTables.hpp"
#include "balance/ChestContainers.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "features/eventbar/CardEventProbabilitiesData.hpp"
#include "markov/autobattle/AutoBattleRewardChain.hpp"
#include "markov/chains/ChestRewardChain.hpp"
#include "markov/chains/PlinkoChain.hpp"
#include "rewards/lucky/ILuckyService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"
#include "support/FixedRandom.hpp"

#include <gmock/gmock.h>

using namespace Markov;
using Rewards::MainRewardType;
using testing::ElementsAre;
using testing::Pair;

namespace {

class ChestTables final : public engine::Object, public Balance::IGlobalBalanceService {
public:
    engine::Task<> Initialize(engine::Task<>) override { co_return; }
    int BalanceVersion() const override { return 0; }
    void ChangeBalanceVersion(int) override {}

private:
    const Foundation::GoogleSheetsDataContainer* Find(std::string_view key, IsWanted) override {
        if (key == "Chest.Chest_Values")
            return &_values;
        return &_probabilities;
    }
    const Balance::ChestRewardsSimplifiedContainer _values{
        {{MainRewardType::Red_chest, MainRewardType::Money, {100, 200}},
         {MainRewardType::Red_chest, MainRewardType::Energy, {5, 10}},
         {MainRewardType::Blue_chest, MainRewardType::Energy, {7, 8}}}};
    const Balance::ProbabilitiesChestsContainer _probabilities{
        {{MainRewardType::Red_chest, MainRewardType::Money, {30, 70}, {0, 100}}}};
};

class Doubling final : public engine::Object, public Rewards::IBiomeMultiplierService {
public:
    int CurrentKingdom() const override { return 1; }
    void MultiplyGameRewards(const Rewards::SharedReward&) override {}
    void MultiplyGameRewards(const Rewards::RewardsList&) override {}
    void MultiplyGameRewards(const Rewards::RewardsList&, int) override {}
    void MultiplyGameRewards(std::int64_t&) override {}
    void RaiseGameRewards(const Rewards::RewardsList&, int) override {}
    void MultiplyShopRewards(const Rewards::SharedReward&) override {}
    void MultiplyShopRewards(Rewards::BundleReward&) override {}
    void MultiplyChestRewardsMoney(std::int64_t& val, std::optional<int>) override { val *= 2; }
    void MultiplyChestRewardsEnergy(std::int64_t& val, std::optional<int>) override { val += 1; }
};

class Luck final : public engine::Object, public Rewards::ILuckyService {
public:
    engine::Task<> HandleLucky(std::string, Rewards::LuckyTransactionType, int, std::string) override {
        co_return;
    }
    engine::Task<> HandleInAppLucky(std::string, std::string) override { co_return; }
    const std::vector<Features::EventBar::CardEventProbabilitiesData>&
    CardsEventsProbabilities() const override {
        return Probabilities;
    }
    void SetupCardsProbabilities() override {}
    engine::Task<> IncreaseLuckyFromBag() override { co_return; }
    bool HasLucky() const override { return Count > 0; }
    bool CanSubtractLucky() const override { return true; }
    void SetCanSubtractLucky(bool) override {}
    std::int64_t GetCountLucky() const override { return Count; }

    int Count = 0;
    std::vector<Features::EventBar::CardEventProbabilitiesData> Probabilities;
};

class RewardChains : public testing::Test {
protected:
    RewardChains() {
        _scope->Bind<ChestTables, Balance::IGlobalBalanceService>();
        _scope->Bind<Doubling, Rewards::IBiomeMultiplierService>();
        _scope->Bind<Luck, Rewards::ILuckyService>();
        InstallChestRewardChain(*_scope);
        InstallPlinkoChain(*_scope);
        InstallAutoBattleRewardChain(*_scope);
        _scope->Bind<Rewards::RewardTypeExtensions>();
    }
    engine::OpenScope _scope = engine::Scope::OpenRoot("Test");
};

TEST_F(RewardChains, FillAChestWithTheAmountsOfOneOutcome) {
    auto& chain = _scope->Get<ChestRewardChain>();
    auto& data = _scope->Get<ChestRewardProcessData>();
    struct Case {
        MainRewardType Chest;
        int Lucky;
        std::uint64_t Draw;
        std::map<MainRewardType, std::int64_t> Rewards;
    };
    const Case cases[]{
        {MainRewardType::Red_chest, 0, 30, {{MainRewardType::Money, 200}, {MainRewardType::Energy, 6}}},
        {MainRewardType::Red_chest, 0, 31, {{MainRewardType::Money, 400}, {MainRewardType::Energy, 11}}},
        {MainRewardType::Red_chest, 1, 1, {{MainRewardType::Money, 400}, {MainRewardType::Energy, 11}}},
        {MainRewardType::Blue_chest, 0, 99, {{MainRewardType::Energy, 8}}},
        {MainRewardType::Wood_chest, 0, 50, {}},
    };
    for (const Case& wanted : cases) {
        const FixedRandom random({FixedRandom::Number(wanted.Draw)});
        _scope->Get<Luck>().Count = wanted.Lucky;
        chain.Initialize();
        chain.Process(wanted.Chest);
        EXPECT_EQ(data.Rewards, wanted.Rewards) << engine::NameOf(wanted.Chest) << " at " << wanted.Draw;
    }
}

TEST_F(RewardChains, NudgeABallByItsButtonsChances) {
    auto& chain = _scope->Get<PlinkoChain>();
    auto& data = _scope->Get<PlinkoProcessData>();
    chain.Initialize();
    EXPECT_THROW(chain.Process(), std::out_of_range) << "no button was pressed";
    data.ButtonIndex = 0;
    const std::vector<std::pair<double, PlinkoBallDirectionMagnet>> cases{
        {0.05, PlinkoBallDirectionMagnet::Left},
        {0.5, PlinkoBallDirectionMagnet::Default},
        {0.7, PlinkoBallDirectionMagnet::Right},
    };
    for (const auto& [draw, direction] : cases) {
        const FixedRandom random({FixedRandom::Share(draw)});
        chain.Process();
        EXPECT_EQ(data.PlinkoBallMagnetDirection, direction) << draw;
    }
}

TEST_F(RewardChains, HideRoundSumsButKeepSmallOnes) {
    auto& chain = _scope->Get<AutoBattleRewardChain>();
    auto& data = _scope->Get<AutoBattleRewardProcessData>();
    chain.Initialize();
    struct Case {
        double Kind, Entry, Count;
        std::shared_ptr<Rewards::RewardBase> Reward;
    };
    const Case cases[]{
        {0.1, 0.1, 0.9, std::make_shared<Rewards::MoneyReward>(10000)},
        {0.1, 0.9, 0.4, std::make_shared<Rewards::MoneyReward>(10000)}, // 14 000 of 10 000 to 20 000
        {0.1, 0.9, 0.6, std::make_shared<Rewards::MoneyReward>(20000)},
        {0.8, 0.1, 0.55, std::make_shared<Rewards::EnergyReward>(10)},
        {0.8, 0.9, 0, std::make_shared<Rewards::EnergyReward>(25)},
    };
    for (const Case& wanted : cases) {
        const FixedRandom random({FixedRandom::Share(wanted.Kind), FixedRandom::Share(wanted.Entry),
                                  FixedRandom::Share(wanted.Count)});
        chain.Process();
        ASSERT_TRUE(data.Reward);
        EXPECT_EQ(data.Reward->Class().Name, wanted.Reward->Class().Name);
        EXPECT_EQ(data.Reward->Value(), wanted.Reward->Value());
    }
}

}
