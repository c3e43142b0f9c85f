/*
 * Checks the price arithmetic of a single building record, then the buildings of a player inside a
 * whole running game. The cases with a player first run to LoadBlackJackState and mostly write
 * money or levels straight into the live data, so the setup costs no coins. Results are read from
 * the storage's counts, from the wallet or from the simulated server, in several cases after a
 * restart.
 */
#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/BiomeData.hpp"
#include "features/kingdom/IBiomeInformant.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/IBiomesMap.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "publisher/IPublisherSdk.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"

#include <numeric>

using namespace engine;
using namespace Features::Kingdom;
using Boot::GlobalState;
using testing::ElementsAre;

// Level counts from -1, so the next price is Prices[Level + 1]: level -1 pays 1001 and level 0
// pays 2001. At the maximum that index would be 3, past the end, and the last price is given
// instead. A broken building costs half, the multiplier comes on top, and the fraction is dropped:
// 1001 * 0.5 * 0.5 = 250.25 gives 250.
TEST(BuildingRecord, KnowsThePriceOfItsNextStep) {
    struct Case {
        int Level;
        bool IsBroken;
        float Multiplier;
        int Price;
    };
    const std::vector<Case> cases{
        {-1, false, 1, 1001},
        {0, false, 1, 2001},
        {2, false, 1, 16'777'216}, // at the maximum, and a
                                   // float's
        {-1, true, 1, 500},
        {1, true, 1, 8'388'608},
        {-1, false, 0.5f, 500},
        {-1, true, 0.5f, 250},
    };
    for (const Case& each : cases) {
        const BiomeElementUpgradeData building{.Level = each.Level,
                                               .MaxLevel = 2,
                                               .IsBroken = each.IsBroken,
                                               .Prices = {1001, 2001, 16'777'217},
                                               .PriceMultiplier = each.Multiplier};
        EXPECT_EQ(building.PriceForNextStep(), each.Price) << each.Level << each.IsBroken << each.Multiplier;
    }
}

class BuildingsOfAPlayer : public WholeGame {
protected:
    IUpgradeStorage& Storage() { return Get<IUpgradeStorage>(); }
    IBiomeService& Kingdoms() { return Get<IBiomeService>(); }
    void SetMoney(std::int64_t money) { Get<Rewards::Wallet>().Money.Update(money, 0); }
    std::vector<int> Levels() {
        std::vector<int> levels;
        for (const auto& building : Storage().Data().ElementUpgradeData)
            levels.push_back(building.Level);
        return levels;
    }
    // Sets the levels without buying steps, so the purse stays as it was;
    // LeadOnToTheNextKingdomAtTheStartAndPayOnce counts on that. The run after Save gives the
    // write time to finish before a test restarts.
    void FinishKingdom() {
        for (auto& building : Storage().Data().ElementUpgradeData)
            building.Level = building.MaxLevel;
        Storage().Save();
        Run(1);
    }
};

TEST_F(BuildingsOfAPlayer, BeginWithOneThatStands) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_EQ(Kingdoms().GetCurrentKingdomLevel(), 1);
    EXPECT_THAT(Levels(), ElementsAre(-1, -1, -1, 0, -1));
    EXPECT_EQ(Storage().CurrentUpgradesCount().Value(), 1);
    // Five buildings with five steps each, from level -1 to 4, make 25. The one building at level
    // 0 accounts for the single step counted above.
    EXPECT_EQ(Storage().GetUpgradesCount(), 25);
    EXPECT_EQ(Kingdoms().CurrentBiomeConfig().Value()->ViewName, "Windmill Isle");
}

TEST_F(BuildingsOfAPlayer, AreCountedWhenTheCoinsSufficeForThem) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    const auto affordable = [this](std::int64_t money) {
        SetMoney(money);
        return Storage().AvailableUpgrades().Value();
    };
    EXPECT_EQ(affordable(7'099), 0);
    EXPECT_EQ(affordable(7'100), 1);
    EXPECT_EQ(affordable(1'000'000), 5);
    auto& windmill = Storage().Data().Building(0);
    // A building at its maximum drops out of the count, although PriceForNextStep still names a
    // price for it.
    windmill.Level = windmill.MaxLevel;
    EXPECT_EQ(affordable(1'000'000), 4);
    Storage().Broke(0, "Ann");
    EXPECT_EQ(affordable(19'999), 4); // half of the level that was lost would be 20 000
    EXPECT_EQ(affordable(20'000), 5);
}

TEST_F(BuildingsOfAPlayer, AreCountedAtThePriceOfTheMoment) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    SetMoney(6'000);
    const auto& affordable = Storage().AvailableUpgrades();
    EXPECT_EQ(affordable, 0);
    Play("booster BuildersRush Usual");
    Run(1);
    EXPECT_EQ(affordable, 1) << "the cheapest costs 7,100 less a fifth";
    Kingdoms().SetupNewBiome(2, {});
    Run(1);
    EXPECT_FLOAT_EQ(Storage().Data().Building(0).PriceMultiplier, 0.8f) << "so does the next kingdom";
    // 7'000 lets the booster decide: 7'000 * 0.8 = 5'600 is within 6'000 coins, the full price is
    // not. The count of 0 after Deactivate depends on that gap.
    Storage().Data().Building(0).Prices[0] = 7'000;
    SetMoney(6'000);
    EXPECT_EQ(affordable, 1) << "as it was when he came";
    Get<Features::Boosters::IGlobalBoosterService>().Deactivate(
        Features::Boosters::BoosterType::BuildersRush);
    EXPECT_EQ(affordable, 0);
}

TEST_F(BuildingsOfAPlayer, LoseALevelToEachAttackAndGetBackOne) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Storage().Data().Building(2).Level = 2;
    Storage().Broke(2, "Ann");
    // Half of the 23'000 that the lost step cost, so 11'500.
    EXPECT_EQ(Storage().Data().Building(2).RepairPrice(), 23'000 / 2);
    Storage().Broke(2, "Bob");
    const auto& inn = Storage().Data().Building(2);
    EXPECT_EQ(std::tuple(inn.Level, inn.IsBroken, inn.DestroyerId), std::tuple(0, true, "Bob"));
    EXPECT_THROW(Storage().Data().Building(7), std::out_of_range);
}

// Of two steps one is on its way and one waits when the player moves on.
TEST_F(BuildingsOfAPlayer, TakeNoStepOfTheKingdomBefore) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(1);
    const std::int64_t money = Server.Line().Server.Balance("money");
    // Keeps the first step unanswered while the player changes kingdoms, so that the second is
    // still waiting behind it.
    Server.Line().DelaySeconds = 1;
    const BuildingStep step = [](BiomeData& buildings) {
        ++buildings.Building(0).Level;
        StepBooking booking;
        booking.Purse.Add("money", -1, Foundation::MetaDataCreator::Create("BuildMeta Upgrade", ""));
        return std::optional(booking);
    };
    const Task<bool> first = Storage().TakeStep(step), second = Storage().TakeStep(step);
    Kingdoms().SetupNewBiome(2, {});
    Run(20);
    // The step already on its way is completed and charged, the waiting one is dropped and costs
    // nothing, so the balance falls by 1 and not by 2.
    EXPECT_TRUE(first.Result());
    EXPECT_FALSE(second.Result());
    EXPECT_EQ(Server.Line().Server.Balance("money"), money - 1);
    // Building 0 would stand at 0 if the late answer were applied to the new kingdom. The restart
    // asks the same of the stored data.
    EXPECT_THAT(Levels(), ElementsAre(-1, -1, -1, -1, -1));
    Game->Restart(true);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_THAT(Levels(), ElementsAre(-1, -1, -1, -1, -1));
}

TEST_F(BuildingsOfAPlayer, CostMoreThanAnIntHolds) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    // One building begins at level 0, so all are reset to make both prices count: 5 * 2 *
    // 2'000'000'000 = 20'000'000'000. A 32-bit int would overflow at the second price.
    for (auto& building : Storage().Data().ElementUpgradeData) {
        building.Level = -1;
        building.Prices = {2'000'000'000, 2'000'000'000};
    }
    EXPECT_EQ(Storage().GetSumPriceUpgradesWhoDontBought(0), 20'000'000'000);
    EXPECT_EQ(Storage().GetSumPriceUpgradesWhoDontBought(7), 16'000'000'000);
}

TEST_F(BuildingsOfAPlayer, AreMadeAnewWhenTheGameEndedOnTheWayToTheNextKingdom) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    FinishKingdom();
    // The Player record names the kingdom, while the buildings are saved apart from it. Changing
    // the number by hand leaves the two as they are when the game ends between their writes.
    const std::string player = Play("server get PlayerSaveData Player");
    const std::string number = "\"CurrentBiomeNumber\":1";
    ASSERT_NE(player.find(number), std::string::npos) << player;
    std::string moved = player;
    moved.replace(player.find(number), number.size(), "\"CurrentBiomeNumber\":2");
    Play("server set PlayerSaveData Player " + moved);
    Game->Restart(true);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_EQ(Kingdoms().GetCurrentKingdomLevel(), 2);
    EXPECT_EQ(Storage().Data().BiomeId, 2);
    EXPECT_THAT(Levels(), ElementsAre(-1, -1, -1, -1, -1));
}

TEST_F(BuildingsOfAPlayer, LeadOnToTheNextKingdomAtTheStartAndPayOnce) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(1);
    Get<Publisher::IPublisherSdk>().ShowRatePopup(5); // he has given his stars
    const std::int64_t money = Get<Rewards::Wallet>().Money.Balance;
    FinishKingdom();
    // Each pass restarts the game and stops a little later in its start, so the move and its
    // payment can be cut off at different points. The last start must complete them and leave the
    // 110'000 in the balance just once.
    for (const double moment : {0.05, 0.1, 0.15, 0.2, 0.3}) {
        Game->Restart(true);
        Run(moment);
    }
    Game->Restart(true);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(20);
    EXPECT_EQ(Kingdoms().GetCurrentKingdomLevel(), 2);
    EXPECT_EQ(Play("server wallet money"), std::to_string(money + 110'000));
}

TEST_F(BuildingsOfAPlayer, StayInTheLastKingdom) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    // The size of the queue serves as the number of the last kingdom, which holds as long as the
    // numbers run from 1 without a gap.
    const int last = int(Kingdoms().BiomesMap().GetMaps().size());
    Kingdoms().SetupNewBiome(last, {});
    Run(3);
    EXPECT_TRUE(Kingdoms().OnLastBiome());
    EXPECT_EQ(Kingdoms().NextBiomeConfig(), nullptr);
    FinishKingdom();
    Game->Restart(false);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_EQ(Kingdoms().GetCurrentKingdomLevel(), last);
    EXPECT_TRUE(Storage().AllMaxLevel());
}

TEST_F(BuildingsOfAPlayer, HaveAPriceForEachLevelInEveryKingdom) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    std::int64_t before = 0;
    for (const auto& kingdom : Kingdoms().BiomesMap().GetMaps()) {
        const auto loading = Kingdoms().BiomesMap().LoadConfig(kingdom.Number, {});
        const auto prices = Get<IBiomeInformant>().GetAllBiomePrices(kingdom.Number);
        const auto& buildings = loading.Result()->BiomeDataBuildMetaBiomeMapData.Buildings;
        ASSERT_EQ(prices.size(), buildings.size()) << kingdom.Name;
        std::int64_t sum = 0;
        for (const auto& [index, levels] : prices) {
            EXPECT_EQ(levels.size(), buildings[index].Levels.size()) << kingdom.Name << index;
            // accumulate adds in the type of its start value, and sum is 64 bits wide.
            sum = std::accumulate(levels.begin(), levels.end(), sum);
        }
        // Totals must rise strictly in the order of GetMaps. The first is compared with 0, so it
        // can't be free.
        EXPECT_GT(sum, before) << kingdom.Name;
        before = sum;
    }
}
