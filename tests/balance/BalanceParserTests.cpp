#include "balance/BalanceParser.hpp"
#include "balance/BundleRewardsContainer.hpp"
#include "balance/EqualityContainer.hpp"
#include "balance/GameConfigContainer.hpp"
#include "balance/LevelContainer.hpp"
#include "features/shop/ShopProductsContainer.hpp"
#include "features/shop/ShopTables.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>

using namespace Balance;
using Rewards::MainRewardType;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

namespace {

struct GiftData {
    int Day = 0;
    MainRewardType Type = MainRewardType::None;
    std::string Value;
    engine::DateTime From;
};
BOOST_DESCRIBE_STRUCT(GiftData, (), (Day, Type, Value, From))

class GiftContainer final : public TableContainer<GiftData> {
public:
    using TableContainer::TableContainer;
    const GiftData* Get(int day) const { return FindBy(&GiftData::Day, day); }
};

class BalanceDocument : public testing::Test {
protected:
    BalanceDocument() {
        BalanceTables::Add<GiftContainer>("Gifts.Main");
        BalanceTables::Add<BundleRewardsContainer>("Gifts.Bundles");
    }
    void Read(int version, const std::string& tables) {
        _parser = std::make_unique<BalanceParser>(version);
        _parser->Initialize(R"({"isSucceeded":true,"resultDescription":"","resultData":{)" + tables + "}}");
    }
    template <class Container>
    const Container* Get(std::string_view key) {
        return dynamic_cast<const Container*>(_parser->Get(key, [](const auto& container) {
            return dynamic_cast<const Container*>(&container) != nullptr;
        }));
    }

    LogCapture _log;

private:
    std::unique_ptr<BalanceParser> _parser;
};

TEST_F(BalanceDocument, GivesTheTableThatTheVersionNames) {
    const std::string tables = R"(
        "Versions.Versions2": [{"VersionNumber":"1"}, {"VersionNumber":3, "Gifts.Main":"Gifts.Rich"}],
        "Gifts.Main": [{"day":"1","Type":"Money"}],
        "gifts.rich": [{"Day":"1","Type":"Energy"}])";
    Read(1, tables);
    EXPECT_EQ(Get<GiftContainer>("Gifts.Main")->Get(1)->Type, MainRewardType::Money);
    Read(3, tables);
    EXPECT_EQ(Get<GiftContainer>("Gifts.Main")->Get(1)->Type, MainRewardType::Energy);
    EXPECT_EQ(Get<GiftContainer>("Gifts.Main"), Get<GiftContainer>("Gifts.Main"));
    EXPECT_TRUE(_log.Has("Replace Gifts.Main to Gifts.Rich"));
}

TEST_F(BalanceDocument, GoesOnWithoutATableThatItCannotRead) {
    Read(7, R"("Versions.Versions2": [{"VersionNumber":"x"}])");
    EXPECT_THAT(_log.Errors,
                ElementsAre(HasSubstr("Could not parse VersionNumber: Versions.Versions2, row 1")));
    EXPECT_THAT(_log.Warnings, ElementsAre(HasSubstr("no row for version 7")));
    _log.Errors.clear();
    EXPECT_EQ(Get<Foundation::GoogleSheetsDataContainer>("Gifts.Lost"), nullptr);
    EXPECT_THAT(_log.Errors,
                ElementsAre(AllOf(HasSubstr("Gifts.Lost"), HasSubstr("the document doesn't hold it"))));
}

// Each costs its cell alone, and is told with its place.
TEST_F(BalanceDocument, ReadsATableWithABadCell) {
    const std::vector<std::pair<const char*, const char*>> cases{
        {R"({"Day":"one","Type":"Money","Value":"5"})", "Gifts.Main, row 2, Day: \"one\" is no whole number"},
        {R"({"Day":"99999999999999999999","Type":"Money","Value":"5"})", "Gifts.Main, row 2, Day: \"9"},
        {R"({"Day":"","Type":"Money","Value":"5"})", "Gifts.Main, row 2, Day: it is the only empty cell"},
        {R"({"Day":"2","Type":"Mony"})", "Gifts.Main, row 2, Type: MainRewardType has no value \"Mony\""},
        {R"({"Day":"2","Type":"Money","Value":"5O"})", "Gifts.Main, row 2, Value: \"5O\" is no whole number"},
        {R"({"Day":"2","Type":"Money","Value":"5","From":"2030-13-01"})",
         "Gifts.Main, row 2, From: \"2030-13-01\""},
    };
    for (const auto& [row, told] : cases) {
        _log.Errors.clear();
        _log.Warnings.clear();
        Read(0, R"("Versions.Versions2": [{"VersionNumber":"0"}],
                   "Gifts.Main": [{"Day":"1","Type":"Energy","Value":"5","From":"-"}, )" +
                    std::string(row) + R"(, {"Day":"3"}])");
        const auto* gifts = Get<GiftContainer>("Gifts.Main");
        ASSERT_TRUE(gifts) << row;
        EXPECT_EQ(gifts->Rows().size(), 3u);
        EXPECT_EQ(gifts->Get(1)->Value, "5");
        auto lines = _log.Errors;
        lines.insert(lines.end(), _log.Warnings.begin(), _log.Warnings.end());
        EXPECT_THAT(lines, ElementsAre(HasSubstr(told)));
    }
}

// The game's own links say what each column knows.
TEST_F(BalanceDocument, TellsOfTextsThatNothingKnows) {
    const std::vector<std::pair<const char*, const char*>> cases{
        {R"("Shop.ShopSections": [{"IconPath":"things/coins_1"}, {"IconPath":"things/coin"}])",
         "Shop.ShopSections, row 2, IconPath: \"things/coin\" is none of art/*.webp"},
        {R"("Battler.Monsters": [{"MonsterName":"Crab"}, {"MonsterName":"Grab"}])",
         "Battler.Monsters, row 2, MonsterName: \"Grab\" is none of config/autobattle/Enemies Name"},
        {R"("Balance.Lucky": [{"LuckyPlace":"Start Lucky"}, {"LuckyPlace":"Star Lucky"}])",
         "Balance.Lucky, row 2, LuckyPlace: \"StarLucky\" is none of"},
        {R"("Shop.ShopProducts": [{"Price":"$1.99"}, {"Price":"1$99"}])",
         "Shop.ShopProducts, row 2, Price: \"1$99\" is none of"},
        {R"("KingdomBoom.Definition": [{"ID":"Boom_Weekend","RewardsBundleId":"Weekend"}], "KingdomBoom.RewardBundles": [])",
         "KingdomBoom.Definition, row 1, RewardsBundleId: \"Weekend\" is none of"},
    };
    for (const auto& [table, told] : cases) {
        _log.Warnings.clear();
        Read(0, R"("Versions.Versions2": [{"VersionNumber":"0"}], )" + std::string(table));
        EXPECT_THAT(_log.Warnings, ElementsAre(HasSubstr(told)));
    }
}

TEST_F(BalanceDocument, TellsOfAnAmountWithoutItsKind) {
    Read(0, R"("Versions.Versions2": [{"VersionNumber":"0"}],
               "Gifts.Main": [{"Day":"1","Type":""}, {"Day":"2","Type":"","Value":"5","From":"-"}])");
    ASSERT_TRUE(Get<GiftContainer>("Gifts.Main"));
    EXPECT_THAT(_log.Warnings,
                ElementsAre(HasSubstr("Gifts.Main, row 2, Type: it is empty, though Value is \"5\"")));
}

TEST_F(BalanceDocument, TellsOfAMisspeltColumn) {
    Read(0, R"("Versions.Versions2": [{"VersionNumber":"0"}],
        "Gifts.Main": [{"day":"1","Type":"-","Worth":"5","From":"-"}, {"day":"2"}],
        "Gifts.Bundles": [{"ID":"a","RewardType_0":"Money","RewardVal_0":"5","RewardType_1":"None","RewardValue_1":"-",
                           "RewardType_2":"None","RewardValue_2":"-","RewardType_3":"None","RewardValue_3":"-"}])");
    ASSERT_TRUE(Get<GiftContainer>("Gifts.Main"));
    ASSERT_TRUE(Get<BundleRewardsContainer>("Gifts.Bundles"));
    EXPECT_THAT(_log.Warnings,
                ElementsAre(HasSubstr("Gifts.Main, row 1, Value: the table has no such column"),
                            HasSubstr("Gifts.Bundles, row 1, RewardValue_0: the table has no such column")));
}

TEST_F(BalanceDocument, KnowsThatAnEmptyContextMeansTheUsualLook) {
    Read(0, R"("Versions.Versions2": [{"VersionNumber":"0"}],
        "Gifts.Main": [{"Day":"1","Type":"-","Value":"-","From":"-","Context":"gifts/Summer"}, {"Day":"2","Context":""}])");
    ASSERT_TRUE(Get<GiftContainer>("Gifts.Main"));
    EXPECT_THAT(_log.Warnings, IsEmpty());
}

TEST_F(BalanceDocument, KeepsTheOtherBundlesWhenOneIsWrong) {
    Read(0, R"("Versions.Versions2": [{"VersionNumber":"0"}], "Gifts.Bundles": [
        {"ID":"a","RewardType_0":"Mony","RewardValue_0":"5","RewardType_1":"Energy","RewardValue_1":"x"},
        {"ID":"a"}, {"ID":""}])");
    const auto* bundles = Get<BundleRewardsContainer>("Gifts.Bundles");
    ASSERT_TRUE(bundles);
    EXPECT_THAT(bundles->Get("a")->Rewards, ElementsAre(RewardData{MainRewardType::Energy, ""}));
    EXPECT_THAT(_log.Errors,
                ElementsAre(HasSubstr("Gifts.Bundles, row 1, RewardType_0"), HasSubstr("RewardValue_1"),
                            HasSubstr("Gifts.Bundles, row 2, ID: an earlier row has the same"),
                            HasSubstr("Gifts.Bundles, row 3, ID: it is empty")));
}

struct LateGiftData : GiftData {};
BOOST_DESCRIBE_STRUCT(LateGiftData, (GiftData), ())

class LateGiftContainer final : public TableContainer<LateGiftData> {
public:
    explicit LateGiftContainer(std::vector<Row> rows)
        : TableContainer(OneOfEach("Gifts.Late", &Row::Day, std::move(rows))) {}
    const LateGiftData* Get(int day) const { return FindLastBy(&Row::Day, day); }
};

TEST_F(BalanceDocument, TellsOfARowThatComesTwice) {
    BalanceTables::Add<LateGiftContainer>("Gifts.Late");
    Read(0, R"("Versions.Versions2": [{"VersionNumber":"0"}],
               "Gifts.Late": [{"Day":"1","Type":"Money"}, {"Day":"2"}, {"Day":"1","Type":"Energy"}])");
    EXPECT_EQ(Get<LateGiftContainer>("Gifts.Late")->Get(1)->Type, MainRewardType::Money);
    EXPECT_THAT(_log.Errors, ElementsAre(HasSubstr("Gifts.Late, row 3, Day: an earlier row has the same")));
}

TEST_F(BalanceDocument, RefusesAContainerOfAnotherKindThanTheTableYields) {
    Read(0, R"("Versions.Versions2": [{"VersionNumber":"0"}], "Gifts.Main": [])");
    EXPECT_EQ(Get<BundleRewardsContainer>("Gifts.Main"), nullptr);
    EXPECT_THAT(_log.Errors, ElementsAre(HasSubstr("another kind")));
    EXPECT_NE(Get<GiftContainer>("Gifts.Main"), nullptr);
}

TEST_F(BalanceDocument, ReadsBundlesUpToTheFirstMissingColumn) {
    Read(0, R"("Versions.Versions2": [{"VersionNumber":"0"}], "Gifts.Bundles": [
        {"ID":"full","RewardType_0":"Money","RewardValue_0":"500","RewardType_1":"None","RewardType_2":"Energy"},
        {"ID":"gap","RewardType_1":"Money","RewardValue_1":"500"}])");
    const auto* bundles = Get<BundleRewardsContainer>("Gifts.Bundles");
    EXPECT_THAT(bundles->Get("full")->Rewards, ElementsAre(RewardData{MainRewardType::Money, "500"},
                                                           RewardData{MainRewardType::Energy, ""}));
    EXPECT_TRUE(bundles->Get("gap")->Rewards.empty());
    EXPECT_EQ(bundles->Get("none"), nullptr);
}

struct LevelData {
    int CardLevel = 0;
    int Coins = 0;
};
BOOST_DESCRIBE_STRUCT(LevelData, (), (CardLevel, Coins))

class GiftLevels final : public LevelContainer<LevelData> {
public:
    static constexpr const char* TableName = "Gifts.Levels";
    explicit GiftLevels(std::vector<LevelData> rows) : LevelContainer(TableName, std::move(rows)) {}
    int Coins(int level) const { return RowOf(level).Coins; }
};

TEST_F(BalanceDocument, FillsAGapByTheNearestLowerRow) {
    BalanceTables::Add<GiftLevels>();
    Read(0, R"("Versions.Versions2": [{"VersionNumber":"0"}], "Gifts.Levels": [
        {"CardLevel":"3","Coins":"30"}, {"CardLevel":"7","Coins":"70"}, {"CardLevel":"2","Coins":"20"}])");
    const auto* levels = Get<GiftLevels>("Gifts.Levels");
    const std::vector<std::pair<int, int>> cases{{2, 20}, {3, 30}, {7, 70}, {6, 30}, {99, 70}, {1, 30}};
    for (const auto& [level, coins] : cases)
        for (int time = 0; time < 2; ++time)
            EXPECT_EQ(levels->Coins(level), coins) << level;
    EXPECT_THAT(_log.Errors, ElementsAre(HasSubstr("Gifts.Levels has no row for 6, the one for 3 counts"),
                                         HasSubstr("no row for 99"), HasSubstr("no row for 1")));
}

// The game's own one stands in, whose first row gives more than a coin.
TEST_F(BalanceDocument, IsNeverWithoutATableThatTheGameNeeds) {
    BalanceTables::Add<GameConfigContainer>();
    const std::string game = R"("Balance.Game": [{"StartMoney":"1"}])";
    const std::vector<std::tuple<std::string, std::string, bool>> cases{
        {R"("Balance.Game": "Balance.Rich")", game + R"(, "Balance.Rich": [{"StartMoney":"1"}])", true},
        {R"("Balance.Game": "Balance.Lost")", game, true},
        {R"("Balance.Game": "Balance.Rich")", game + R"(, "Balance.Rich": [])", false},
        {R"("Balance.Game": "-")", R"("balance.game": [])", false},
        {R"("Balance.Game": "-")", R"("Balance.Game": null)", false},
        {R"("Balance.Game": "-")", R"("Balance.Poor": [])", false},
    };
    for (const auto& [version, tables, isGiven] : cases) {
        _log.Errors.clear();
        Read(0, R"("Versions.Versions2": [{"VersionNumber":"0", )" + version + "}], " + tables);
        const auto* config = Get<GameConfigContainer>("Balance.Game");
        ASSERT_TRUE(config) << version << tables;
        EXPECT_EQ(config->Get().StartMoney == 1, isGiven) << version << tables;
        EXPECT_EQ(_log.Errors.size(), isGiven && version.find("Lost") == std::string::npos ? 0 : 1) << tables;
    }
}

TEST_F(BalanceDocument, ReadsTheGameWideTables) {
    BalanceTables::AddAll<GameConfigContainer, EqualityContainer>();
    Read(0, R"("Versions.Versions2": [{"VersionNumber":"0"}],
        "Balance.Game": [{"StartEnergy":"50","Shop":"TRUE"}, {"StartEnergy":"7"}],
        "Balance.Equality": [{"FromRewardType":"EventCurrency","FromRewardValue":"1","ToRewardType":"Money","ToRewardValue":"20"},
                             {"FromRewardType":"EventCurrency","FromRewardValue":"1","ToRewardType":"Energy","ToRewardValue":"1"}])");
    EXPECT_EQ(Get<GameConfigContainer>("Balance.Game")->Get().StartEnergy, 50);
    EXPECT_TRUE(Get<GameConfigContainer>("Balance.Game")->Get().ShopEnable);
    const auto* equality = Get<EqualityContainer>("Balance.Equality");
    EXPECT_EQ(equality->Get(MainRewardType::EventCurrency).ToValue, 20);
    EXPECT_THROW(equality->Get(MainRewardType::Money), std::out_of_range);
}

TEST_F(BalanceDocument, ReadsTheShopsCatalogue) {
    using namespace Features::Shop;
    AddShopTables();
    BalanceTables::Add<MiniShopContainer>("Plinko.Shop");
    Read(0, R"("Versions.Versions2": [{"VersionNumber":"0"}],
        "Shop.ShopProducts": [{"ID":"a","Price":"1","Placement":"Shop_Offers"}, {"ID":"b"}, {"ID":"a","Price":"2"}],
        "Shop.ShopSections": [{"ID":"Coins","ProductId":"1"}, {"ID":"Energy","ProductId":"2"}, {"ID":"Coins","ProductId":"3"}],
        "Shop.ShopOffersTop": [{"ID":"week","DurationInMinutes":"1 440","ScaleCoefficent":"1,5"}],
        "Plinko.Shop": [{"ProductId":"a","Amount":"1"}, {"ProductId":"a","Amount":"2"}],
        "AdsBiomReward.BuildMetaMoneyReward": [{"NumberBiome":"2","CoinsAmount":"7"}, {"ProductId":"p","NumberBiome":"2"}])");
    const auto* products = Get<ShopProductsContainer>("Shop.ShopProducts");
    EXPECT_EQ(products->Get().size(), 2u);
    EXPECT_EQ(products->Get().front().Price, "2");
    const auto& sections = Get<ShopSectionsContainer>("Shop.ShopSections")->Get();
    EXPECT_EQ(sections.begin()->first, "Coins");
    EXPECT_EQ(sections.begin()->second.back().ProductId, "3");
    const ShopOffersData& offer = Get<ShopOffersContainer>("Shop.ShopOffersTop")->Get().at(0);
    EXPECT_EQ(offer.Duration, 1440);
    EXPECT_EQ(offer.ScaleCoefficent, 1.5f);
    EXPECT_EQ(Get<MiniShopContainer>("Plinko.Shop")->GetByProductId("a")->Amount, 1);
    const auto* rewards =
        Get<CustomProductRewardsByBiomeContainer>(CustomProductRewardsByBiomeContainer::BuildMetaMoney);
    EXPECT_EQ(rewards->AmountIn(2), 7);
    EXPECT_EQ(rewards->AmountIn(5), 7);
    EXPECT_EQ(*rewards->GetProductId(), "p");
}

}
