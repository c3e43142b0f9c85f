#include "engine/reflection/Json.hpp"
#include "rewards/model/RewardBase.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>

using namespace Rewards;
using engine::FromJsonText;
using engine::ToJsonText;

namespace {

std::shared_ptr<ChestReward> ChestWith(RewardsList rewards) {
    auto chest = std::make_shared<ChestReward>();
    chest->ChestType = MainRewardType::Red_chest;
    chest->rewards = std::move(rewards);
    return chest;
}

TEST(RewardModel, GivesTheAmountOfWhatHasOne) {
    const std::vector<std::pair<SharedReward, int>> cases{
        {std::make_shared<BlackJackReward>(40), 40},
        {std::make_shared<CrownReward>(-1), -1},
        {std::make_shared<EnergyReward>(7), 7},
        {ChestWith({std::make_shared<EnergyReward>(7)}), 0},
        {nullptr, 0},
    };
    for (const auto& [reward, value] : cases)
        EXPECT_EQ(RewardBaseExtensions::Value(reward), value) << ToJsonText(reward);
}

TEST(RewardModel, KnowsHandCoinsAsMoney) {
    EXPECT_EQ(BlackJackReward().BreedReward(), "MoneyReward");
    EXPECT_EQ(FoldReward().BreedReward(), "FoldReward");
}

TEST(RewardModel, CopiesTheRewardsInsideToo) {
    const auto chest = ChestWith({std::make_shared<EnergyReward>(7)});
    const auto copy = std::dynamic_pointer_cast<ChestReward>(chest->Copy());
    dynamic_cast<EnergyReward&>(*copy->rewards[0]).Count = 70;
    EXPECT_EQ(chest->rewards[0]->Value(), 7);
}

TEST(RewardModel, StandsInFilesUnderItsKind) {
    const SharedReward chest = ChestWith({std::make_shared<BlackJackReward>(40)});
    const auto read = FromJsonText<SharedReward>(ToJsonText(chest));
    EXPECT_EQ(ToJsonText(read), ToJsonText(chest));
    const auto& inner = dynamic_cast<ChestReward&>(*read).rewards;
    EXPECT_EQ(dynamic_cast<MoneyReward&>(*inner.at(0)).MoneyRewardAmount, 40) << "a hand's coins are money";
    for (const char* kind : {"BreedReward", "Class"}) { // as older versions wrote it
        const std::string stored = R"({")" + std::string(kind) + R"(": "EnergyReward", "Count": 7})";
        EXPECT_EQ(FromJsonText<SharedReward>(stored)->Value(), 7);
    }
}

TEST(RewardModel, HasNoNothingsInAStoredList) {
    EXPECT_EQ(FromJsonText<RewardsList>(ToJsonText(RewardsList{nullptr})), RewardsList());
}

TEST(RewardModel, OpensAChestWhoseKindIsGoneAsAGift) {
    for (const char* kind : {"99", "null", "15"}) {
        const auto read = FromJsonText<SharedReward>(
            R"({"BreedReward":"ChestReward","rewards":[{"BreedReward":"EnergyReward","Count":7}],"ChestType":)" +
            std::string(kind) + "}");
        const auto& chest = dynamic_cast<const ChestReward&>(*read);
        EXPECT_EQ(chest.ChestType, MainRewardType::Gift_chest);
        EXPECT_EQ(chest.rewards.at(0)->Value(), 7);
    }
}

TEST(RewardModel, KeepsTheTextOfWhatItCantRead) {
    const LogCapture log;
    const std::vector<std::string> texts{
        R"({"BreedReward":"Gold","Grams":[1.5,9007199254740993]})",
        R"({"BreedReward":"EnergyReward","Count":"many"})",
        R"({"BreedReward":7})",
        R"({"BreedReward":"BoosterReward","BoosterType":99,"BoosterId":"Usual"})",
        R"(["Gold"])",
        R"({"BreedReward":"ChestReward","ChestType":1,"rewards":[{"BreedReward":"EnergyReward","Count":7},{"BreedReward":"Gold"}]})",
    };
    for (const std::string& text : texts) {
        const auto read =
            FromJsonText<RewardsList>("[" + text + R"(,{"BreedReward":"EnergyReward","Count":7}])");
        EXPECT_EQ(engine::ToJson(CopyOf(read)[0]).dump(), text);
        EXPECT_EQ(read.at(1)->Value(), 7) << "after " << text;
    }
    EXPECT_EQ(log.Errors.size(), texts.size());
}

}
