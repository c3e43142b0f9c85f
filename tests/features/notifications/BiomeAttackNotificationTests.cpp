#include "backend/NakamaSocket.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"

using namespace Features;
using Boot::GlobalState;
using testing::IsEmpty;

namespace {

class BiomeAttackNotification : public WholeGame {
protected:
    BiomeAttackNotification() {
        Play("tutorial off");
        EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        for (auto& building : Buildings().ElementUpgradeData)
            building.Level = 1;
        Game->Running().GetScope().Create<BackEnd::NakamaSocket>(
            Get<BackEnd::INakamaService>().Profile(), Get<BackEnd::INakamaSocketRequestsResolver>());
    }
    Kingdom::BiomeData& Buildings() { return Get<Kingdom::IUpgradeStorage>().Data(); }
    std::vector<int> BrokenBuildings() {
        std::vector<int> broken;
        for (const auto& building : Buildings().ElementUpgradeData)
            if (building.IsBroken)
                broken.push_back(building.Index);
        return broken;
    }
    void SetShields(std::int64_t count) { Get<Rewards::Wallet>().Shields.Update(count, 0); }
    void Notify(int code, const std::string& content) {
        Server.Line().Server.Notify(code, content);
        Run(1);
    }
};

TEST_F(BiomeAttackNotification, BreaksTheBuildingThatItNames) {
    SetShields(0);
    Notify(106, R"({"BiomeId": 1, "BuildIndex": 1, "enemyUserId": "enemy"})");
    EXPECT_THAT(BrokenBuildings(), IsEmpty()); // another kind of news
    for (const char* nonsense : {"", "{}", R"({"BuildIndex": 1000})"})
        Notify(107, nonsense);
    EXPECT_THAT(BrokenBuildings(), IsEmpty());
    Notify(107, R"({"BiomeId": 1, "BuildIndex": 1, "enemyUserId": "enemy"})");
    EXPECT_THAT(BrokenBuildings(), testing::ElementsAre(1));
    EXPECT_EQ(Buildings().Building(1).DestroyerId, "enemy");
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(BiomeAttackNotification, BreaksNothingWhileThereAreShields) {
    SetShields(1);
    Notify(107, R"({"BiomeId": 1, "BuildIndex": 1, "enemyUserId": "enemy"})");
    EXPECT_THAT(BrokenBuildings(), IsEmpty());
    EXPECT_THAT(Log.Errors, IsEmpty());
}

}
