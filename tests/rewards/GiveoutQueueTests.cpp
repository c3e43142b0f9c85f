#include "engine/reflection/Json.hpp"
#include "features/boosters/IBoosterService.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "rewards/PurseGame.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

#include <fmt/format.h>

using namespace Rewards;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

template <class Reward>
SharedReward Give(int amount) {
    return std::make_shared<Reward>(amount);
}

class GiveoutQueue : public PurseGame {
protected:
    IGiveoutRewardsService& Giveout() { return Get<IGiveoutRewardsService>(); }
    SharedReward Chest() { return Get<RewardTypeExtensions>().CreateReward(MainRewardType::Red_chest, ""); }
    RewardsList AllKinds() {
        auto bundle = std::make_shared<BundleReward>();
        bundle->Rewards = {Give<MoneyReward>(1), Give<EnergyReward>(2)};
        return {
            Give<MoneyReward>(10),  Give<BlackJackReward>(100), Give<EnergyReward>(20), Chest(),
            Give<ShieldsReward>(2), Give<CrownReward>(3),       Give<FoldReward>(4),    Give<EventReward>(1),
            std::move(bundle)};
    }
    std::map<std::string, std::int64_t> Balances() {
        std::map<std::string, std::int64_t> balances;
        for (const char* key : {"money", "energy", "shields", "crown", "fold_currency"})
            balances[key] = Server->Balance(key);
        return balances;
    }
    void Empty() {
        for (const auto& [key, balance] : Balances())
            Server->SetBalance(key, 0);
        Server->SetBalance("energy", 1000); // so that none comes back with the time
    }

    // As a feature does: the reward is queued, then the claim is stored.
    void Claim(const std::string& day) {
        Giveout().AddReward(AllKinds(), {"Calendar", "null", "calendar " + day});
        Get<BackEnd::INakamaService>().Requests().WriteStorageObjects(engine::Json{{"Day", day}}.dump(),
                                                                      "Test", "Claim");
    }
    bool IsClaimed(const std::string& day) {
        const auto claim = Server->StoredObject("Test", "Claim");
        return claim && engine::ParseJson(*claim)["Day"] == day;
    }
};

TEST_F(GiveoutQueue, PaysEachRewardOnceWheneverTheGameIsKilled) {
    Start();
    bool wasKilledInTime = true;
    for (int frames = 0; wasKilledInTime && !HasFailure(); ++frames) {
        Kill();
        Empty();
        Start();
        const std::string day = std::to_string(frames);
        Claim(day);
        const auto giveout = Giveout().PlayRewardsGiveout();
        for (int frame = 0; frame < frames; ++frame)
            Loop->RunFrame();
        wasKilledInTime =
            !giveout.IsFinished() || Server->StoredObject("PlayerSaveData", "Giveout") != R"({"Unpaid":[]})";
        Restart();
        if (!IsClaimed(day))
            Claim(day);
        Await(Giveout().PlayRewardsGiveout());
        Loop->Run(1);
        EXPECT_THAT(Balances(),
                    ElementsAre(std::pair("crown", 3), std::pair("energy", 1000 + 20 + 15 + 2),
                                std::pair("fold_currency", 4), std::pair("money", 10 + 100 + 200 + 75 + 1),
                                std::pair("shields", 2)))
            << "killed after " << frames << " frames";
        EXPECT_EQ(Wallet().Money.Balance.Value(), Server->Balance("money"));
    }
}

TEST_F(GiveoutQueue, KeepsWhatWasNotPaid) {
    Start();
    for (const int refusals : {1, 20}) { // a whim, and one that lasts
        Empty();
        Line->Refuse("update_wallet", refusals);
        Giveout().AddReward(Give<MoneyReward>(70), {"Gifts", "Monday's", fmt::format("gift {}", refusals)});
        Await(Giveout().PlayRewardsGiveout());
        EXPECT_EQ(Server->Balance("money"), refusals == 1 ? 70 : 0);
        Line->Refuse("update_wallet", 0);
        Restart();
        Await(Giveout().PlayRewardsGiveout());
        EXPECT_EQ(Server->Balance("money"), 70);
    }
}

TEST_F(GiveoutQueue, ForgetsWhatWasPaidThoughAnAnswerToItsSaveWasUnreadable) {
    Start();
    Empty();
    const auto give = [this](int number) {
        Giveout().AddReward(Give<MoneyReward>(10), {"Gifts", "", fmt::format("gift {}", number)});
        const auto paid = Giveout().PlayRewardsGiveout();
        while (Server->Balance("money") < 10 * number)
            Loop->RunFrame();
        Line->Garble(number == 1, [](const std::string&) { return "{\"payload\": \"\"}"; });
        Await(paid);
        Loop->Run(5);
    };
    give(1);
    give(2);
    EXPECT_EQ(Server->StoredObject("PlayerSaveData", "Giveout"), R"({"Unpaid":[]})");
}

TEST_F(GiveoutQueue, GivesWhatWasLeftBehindWithItsOwnReason) {
    Start();
    Giveout().AddReward(Give<FoldReward>(4), Foundation::MetaDataCreator::Create("Calendar", 7));
    Loop->Run(1);
    Restart();
    EXPECT_TRUE(Giveout().RewardsExist());
    Line->TakeCalls();
    Await(Giveout().GiveRewardsWithoutWindow());
    const auto calls = Line->TakeCalls();
    EXPECT_THAT(calls, testing::Contains(testing::AllOf(testing::HasSubstr("update_wallet"),
                                                        testing::HasSubstr("Calendar"))));
    Restart();
    EXPECT_FALSE(Giveout().RewardsExist());
}

TEST_F(GiveoutQueue, KeepsACurrencyThatIsExchangedForNothing) {
    for (const char* row :
         {"EventCurrency,1,Moneyx,250", "EventCurrency,1,EventCurrency,1", "Energy,1,Money,1"}) {
        Kill();
        Server.reset();
        Tables["Balance.Equality"] =
            "FromRewardType,FromRewardValue,ToRewardType,ToRewardValue\n" + std::string(row);
        Start();
        Empty();
        Giveout().AddReward({Give<MoneyReward>(70), Give<EventReward>(4)}, Why());
        Await(Giveout().PlayRewardsGiveout());
        EXPECT_EQ(Server->Balance("money"), 70) << row;
        EXPECT_EQ(Server->Balance("plinko_balls"), 4) << row;
        Loop->Run(1);
        Restart();
        EXPECT_FALSE(Giveout().RewardsExist()) << row;
    }
}

TEST_F(GiveoutQueue, DropsTheNothingsOfOlderSaves) {
    Start();
    Kill();
    Server->StoreObject("PlayerSaveData", "Giveout",
                        R"({"Unpaid":[{"Reward":null,"MetaData":{"CallId":"old-1"}}]})");
    Start();
    EXPECT_FALSE(Giveout().RewardsExist());
}

TEST_F(GiveoutQueue, KeepsWhatOnlyALaterVersionCanRead) {
    const auto store = [this](const std::string& rewards) {
        Kill();
        Server->StoreObject("PlayerSaveData", "Giveout", rewards);
        Start();
    };
    Start();
    Empty();
    const std::string gold =
        R"({"Reward":{"BreedReward":"Gold","Count":4},"MetaData":{"Source":"Mine","Detail":"null","CallId":"mine-1"}})";
    store(R"({"Unpaid":[)" + gold +
          R"(,{"Reward":{"Class":"MoneyReward","MoneyRewardAmount":70},"MetaData":{"CallId":"old-2"}}]})");
    EXPECT_EQ(Giveout().GetRewards().size(), 1u);
    Await(Giveout().PlayRewardsGiveout());
    Loop->Run(1);
    EXPECT_EQ(Server->Balance("money"), 70);
    const std::string stored = Server->StoredObject("PlayerSaveData", "Giveout").value();
    EXPECT_EQ(stored, R"({"Unpaid":[)" + gold + "]}");

    store(std::regex_replace(stored, std::regex("Gold"), "FoldReward"));
    Await(Giveout().PlayRewardsGiveout());
    EXPECT_EQ(Server->Balance("fold_currency"), 4);
}

struct UnknownReward final : CountedReward<UnknownReward> {
    using CountedReward::CountedReward;
};
BOOST_DESCRIBE_STRUCT(UnknownReward, (), (Count))

TEST_F(GiveoutQueue, RefusesWhatCouldNotBeReadBack) {
    Start();
    auto chest = std::make_shared<ChestReward>();
    chest->rewards = {Give<UnknownReward>(1)};
    Giveout().AddReward({Give<UnknownReward>(1), chest, Give<MoneyReward>(70)}, Why());
    EXPECT_EQ(Giveout().GetRewards().size(), 1u);
    EXPECT_TRUE(Log.Has("UnknownReward is refused"));
}

using Features::Boosters::BoosterType;

// Remembers what it was asked for, and answers too late.
class BoostersDouble final : public engine::Object, public Features::Boosters::IGlobalBoosterService {
public:
    explicit BoostersDouble(std::vector<std::string>* activations) : _activations(*activations) {}
    engine::Task<> Activate(BoosterReward reward, std::string id) override {
        _activations.push_back(reward.BoosterId + " " + id);
        co_await engine::Seconds(5);
    }
    engine::Task<> Initialize(engine::CancellationToken) override { return {}; }
    engine::Ref<Features::Boosters::IBoosterService> GetService(BoosterType) const override { return {}; }
    void Deactivate(BoosterType) override {}
    bool IsBoosterActive(BoosterType) const override { return false; }
    engine::TimeSpan GetTimeFor(BoosterType, const std::string&) override { return std::chrono::minutes(30); }
    std::string GetTypeFor(BoosterType, const std::string&) override { return {}; }

private:
    std::vector<std::string>& _activations;
};

TEST_F(GiveoutQueue, NamesTheActivationOfABoosterTheSameAfterAKill) {
    std::vector<std::string> activations;
    const auto start = [&] {
        Start();
        Project->Bind<BoostersDouble, Features::Boosters::IGlobalBoosterService>(&activations);
    };
    start();
    Giveout().AddReward(Get<RewardTypeExtensions>().CreateReward(MainRewardType::Booster_BigDeal, "long"),
                        {"Calendar", "null", "calendar 7"});
    Giveout().PlayRewardsGiveout();
    Loop->Run(1);
    Kill();
    start();
    Await(Giveout().PlayRewardsGiveout());
    EXPECT_THAT(activations, ElementsAre("long calendar 7-1", "long calendar 7-1"));
}

TEST_F(GiveoutQueue, KeepsChestsAndBoostersForTheirWindow) {
    Start();
    WalletCalls();
    Giveout().AddReward({Chest(), std::make_shared<BoosterReward>(), Give<FoldReward>(1)}, Why());
    Await(Giveout().GiveRewardsWithoutWindow());
    EXPECT_THAT(WalletCalls(), ElementsAre("fold_currency 1"));
    EXPECT_EQ(Giveout().GetRewards().size(), 2u);
    Restart();
    WalletCalls();
    Await(Giveout().PlayRewardsGiveout());
    EXPECT_THAT(WalletCalls(), ElementsAre("energy 15", "money 200"));
}

}
