#include "features/boosters/IGlobalBoosterService.hpp"
#include "foundation/values/Moment.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"

using namespace std::chrono_literals;
using Boot::GlobalState;
using engine::DateTime;
using Foundation::CurrentTime;
using Foundation::Moment;

namespace {

constexpr const char* Tokyo = "JST-9";
constexpr const char* LosAngeles = "PST8";
constexpr const char* Berlin = "CET-1CEST,M3.5.0,M10.5.0/3";

// A player with his device, whose clock shows the time of where he is.
class Travel : public WholeGame {
protected:
    struct Stay {
        const char* Zone;
        DateTime Date;
    };
    Travel() {
        Play("tutorial off");
        EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    }
    ~Travel() override { SetZone(_home ? _home->c_str() : nullptr); }

    void Arrive(const Stay& stay) {
        Game.reset();
        SetZone(stay.Zone);
        Server.PassTime(stay.Date - Server.Now());
        Game.emplace(Server.Connect());
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        Run(2);
    }

private:
    static void SetZone(const char* zone) {
        zone ? setenv("TZ", zone, true) : unsetenv("TZ");
        tzset();
    }
    const std::optional<std::string> _home =
        std::getenv("TZ") ? std::optional<std::string>(std::getenv("TZ")) : std::nullopt;
};

TEST_F(Travel, BringsTheEnergyOfTheTimeThatHasPassed) {
    struct Case {
        Stay From, To;
        int Energy; // 5 for each 25 minutes, up to 50
    };
    const std::vector<Case> cases{
        {{Tokyo, {2027, 2, 16, 18, 0}}, {LosAngeles, {2027, 2, 16, 11, 0}}, 50}, // ten hours
        {{LosAngeles, {2027, 2, 16, 11, 0}}, {Tokyo, {2027, 2, 17, 5, 0}}, 10},  // one
        {{Berlin, {2027, 10, 31, 1, 0}}, {Berlin, {2027, 10, 31, 3, 30}}, 40},   // winter time: 3.5
        {{Berlin, {2028, 3, 26, 1, 30}}, {Berlin, {2028, 3, 26, 3, 40}}, 10},    // summer time: 1.2
    };
    for (const Case& each : cases) {
        Arrive(each.From);
        Server.Line().Server.SetBalance("energy", 0);
        Arrive(each.From); // the first refill is on its way now
        Arrive(each.To);
        EXPECT_EQ(Get<Rewards::Wallet>().Energy.Balance.Value(), each.Energy) << each.To.Date.Text();
    }
}

TEST_F(Travel, LeavesABoosterItsTime) {
    Arrive({Berlin, {2028, 3, 26, 1, 55}});
    Rewards::BoosterReward reward;
    reward.BoosterType = Features::Boosters::BoosterType::GoldenMadness;
    reward.Time = 15min;
    reward.BoosterTypeName = "Usual";
    Get<Features::Boosters::IGlobalBoosterService>().Activate(reward, "");
    Run(1);
    Arrive({Berlin, {2028, 3, 26, 3, 6}}); // eleven minutes later, in summer time
    EXPECT_THAT(Play("booster"), testing::HasSubstr("GoldenMadness 4m"));
}

TEST_F(Travel, CostsNothingWhoseRecordsDoNotNameTheirZone) {
    struct Case {
        const char* Zone;
        DateTime Saved;
        DateTime Back;
    };
    // After a night of nine hours, with the record in UTC and in the player's own time.
    const std::vector<Case> cases{{Tokyo, {2027, 2, 16, 14, 0}, {2027, 2, 17, 8, 0}},
                                  {Tokyo, {2027, 2, 16, 23, 0}, {2027, 2, 17, 8, 0}},
                                  {LosAngeles, {2027, 2, 17, 7, 0}, {2027, 2, 17, 8, 0}},
                                  {LosAngeles, {2027, 2, 16, 23, 0}, {2027, 2, 17, 8, 0}}};
    for (const Case& each : cases) {
        Game.reset();
        auto& server = Server.Line().Server;
        server.SetBalance("energy", 0);
        server.StoreObject("PlayerSaveData", "Player",
                           R"({"EnergyTimerStartTime":")" + engine::TextForm<DateTime>::ToText(each.Saved) +
                               "\"}");
        Arrive({each.Zone, each.Back});
        EXPECT_EQ(Get<Rewards::Wallet>().Energy.Balance.Value(), 50) << each.Saved.Text() << " " << each.Zone;
    }
}

// Its hour was saved in the player's own time.
TEST_F(Travel, TakesNoStarterPackAway) {
    Server.Line().Server.SetTable("LocalEvents.Definition",
                                  "GameContentType,GameContentID,Context\nOfferStarterPack,Starter,\n");
    for (const char* zone : {Tokyo, LosAngeles}) {
        Game.reset();
        Server.Line().Server.StoreObject(
            "Shop", "OfferStarterPack",
            R"({"StartDateTime":"2027-02-16T10:00:00","EndDateTime":"2027-02-16T11:00:00"})");
        Arrive({zone, {2027, 2, 16, 10, 30}});
        EXPECT_THAT(Play("tree BlackjackGamePanel"), testing::HasSubstr("StarterPackButton")) << zone;
    }
}

TEST(Moment, StaysTheSameUnderAnotherClock) {
    const auto read = [](const char* text) {
        Moment moment;
        EXPECT_TRUE(engine::TextForm<Moment>::FromText(moment, text));
        return moment;
    };
    CurrentTime::SetOffset(9h);
    const Moment moment = DateTime(2027, 2, 16, 18);
    const std::string text = engine::TextForm<Moment>::ToText(moment);
    EXPECT_EQ(text, "2027-02-16T09:00:00Z");
    CurrentTime::SetOffset(-8h);
    EXPECT_EQ(DateTime(moment), DateTime(2027, 2, 16, 1));
    EXPECT_EQ(read(text.c_str()), moment);
    EXPECT_EQ(read("2027-02-16T18:00:00+09:00"), moment);
    EXPECT_EQ(engine::TextForm<Moment>::ToText(read("0001-01-01T00:00:00")), "0001-01-01T00:00:00");
    EXPECT_FALSE(DateTime(read("0001-01-01T00:00:00")).IsSet());
    CurrentTime::SetOffset({});
}

}
