#include "features/hunt/DuckHuntRuntimeService.hpp"

#include <gmock/gmock.h>

using namespace Features::Hunt;

namespace {

constexpr DuckHuntShotReward miss;

TEST(HuntRules, AHandsHuntKeepsItsOrderWhenEveryShotPays) {
    EXPECT_THAT(ScenarioOfHand({100, 200, 300, 400}, 100), testing::ElementsAre(100, 200, 300, 400));
}

TEST(HuntRules, AHandsHuntMissesOnceWhenItPaysLess) {
    for (int hunt = 0; hunt < 20; ++hunt)
        EXPECT_THAT(ScenarioOfHand({100, 200, 300}, 83.3),
                    testing::UnorderedElementsAre(100, 200, 300, miss));
}

TEST(HuntRules, AVisitWithoutAHandMissesWithItsSecondShot) {
    for (int hunt = 0; hunt < 20; ++hunt) {
        const auto scenario = ScenarioOfCard({10, 20, 30, 40});
        ASSERT_EQ(scenario.size(), 4u);
        EXPECT_EQ(scenario[1], miss);
        EXPECT_TRUE(scenario[0] && scenario[2] && scenario[3]);
    }
}

TEST(HuntRules, EachShotHasItsEntryWhateverTheTablesSay) {
    EXPECT_THAT(ScenarioOfHand({}, 75), testing::ElementsAre(miss, miss, miss, miss));
    EXPECT_THAT(ScenarioOfCard({}), testing::ElementsAre(miss, miss, miss, miss));
    EXPECT_THAT(ScenarioOfCard({50}), testing::ElementsAre(50, miss, miss, miss));
}

TEST(HuntRules, AShotCountsWhatItsEntrySays) {
    DuckHuntRuntimeService hunt;
    constexpr std::int64_t fortune = 5'000'000'000;
    hunt.RewardsScenario = {50, miss, fortune, 90};
    EXPECT_FALSE(hunt.HasMiss());
    EXPECT_EQ(hunt.Shoot(), 50);
    EXPECT_EQ(hunt.Shoot(), miss);
    EXPECT_TRUE(hunt.HasMiss());
    EXPECT_FALSE(hunt.IsOver());
    hunt.Shoot();
    hunt.Shoot();
    EXPECT_TRUE(hunt.IsOver());
    EXPECT_EQ(hunt.Reward(), fortune + 140);
    EXPECT_EQ(hunt.HitsCount(), 3);
}

}
