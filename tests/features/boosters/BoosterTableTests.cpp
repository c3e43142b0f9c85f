#include "features/boosters/BoosterDefinitionContainer.hpp"
#include "features/boosters/BoosterTypeContainer.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>

using namespace Features::Boosters;

namespace {

TEST(BoosterDefinitions, FallBackToWhatTheKingdomAllows) {
    const BoosterDefinitionContainer table(
        {{"A", "short", 1}, {"B", "old", 3}, {"C", "long", 5}, {"B", "middle", 3}});
    struct Case {
        std::string Id;
        int Kingdom;
        std::string Type;
        int Warnings;
    };
    for (const Case& each :
         {Case{"A", 1, "short", 0}, Case{"B", 3, "middle", 0}, Case{"C", 4, "middle", 1},
          Case{"", 3, "short", 1}, Case{"nobody", 3, "short", 1}, Case{"C", 0, "short", 2}}) {
        LogCapture log;
        EXPECT_EQ(table.Get(each.Id, each.Kingdom)->Type, each.Type) << each.Id << " in " << each.Kingdom;
        EXPECT_EQ(log.Warnings.size(), std::size_t(each.Warnings)) << each.Id << " in " << each.Kingdom;
    }
    EXPECT_EQ(BoosterDefinitionContainer({}).Get("A", 1), nullptr);
}

TEST(BoosterTypes, AreFoundByNameOrTheFirst) {
    const GoldenMadnessSettingsContainer table(
        {{{"Small", 15}, 1.5f}, {{"Large", 30}, 2}, {{"Small", 20}, 1.25f}});
    EXPECT_EQ(table.GetByType("Large")->RewardMultiplier, 2);
    EXPECT_EQ(table.GetByType("nobody")->RewardMultiplier, 1.25f);
    EXPECT_EQ(table.Get("Small")->TimeInMinutes, 20);
    EXPECT_EQ(table.Get("nobody"), nullptr);
}

}
