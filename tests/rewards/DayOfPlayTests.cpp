#include "engine/random/Random.hpp"
#include "engine/reflection/Json.hpp"
#include "rewards/PurseGame.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/lucky/ILuckyService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"
#include "rewards/wallet/ICountBuildingsService.hpp"

using namespace Rewards;
using namespace std::chrono_literals;
using Features::BlackJack::INextDeckStorage;

namespace {

using Balances = std::map<std::string, std::int64_t>;

// What the player was told, across all runs of the game.
struct Ledger {
    Balances Answered;
    // The change that is on its way. When the game dies, nobody knows whether the server has made it.
    Balances Open;
    std::string OpenCall;
    std::set<std::string> MadeCalls; // a payment that is made again after a restart is none

    void Make() {
        const bool isNew = MadeCalls.insert(OpenCall).second;
        for (const auto& [key, change] : std::exchange(Open, {}))
            if (isNew)
                Answered[key] += change;
    }
};

class BookkeepingTransport final : public engine::Object, public BackEnd::IHttpTransport {
public:
    explicit BookkeepingTransport(Ledger* ledger) : _ledger(*ledger) {}
    engine::Task<GameServers::HttpReply> Send(GameServers::HttpRequest request) override {
        if (!request.Path.ends_with("/update_wallet"))
            co_return co_await _line->Send(std::move(request));
        const std::string payload = engine::ParseJson(request.Body).get<std::string>();
        _ledger.Open = engine::FromJson<Balances>(engine::ParseJson(payload)["changeset"]);
        _ledger.OpenCall = request.Headers.at("x-call-id");
        const GameServers::HttpReply reply = co_await _line->Send(std::move(request));
        const auto answer = engine::FromJsonText<BackEnd::UpdateWalletDataCallback>(
            engine::ParseJson(reply.Body)["payload"].get<std::string>());
        if (answer.IsSucceeded)
            _ledger.Make();
        _ledger.Open.clear();
        co_return reply;
    }

private:
    Ledger& _ledger;
    engine::Inject<BackEnd::MemoryTransport> _line;
};

class DayOfPlay : public PurseGame, public testing::WithParamInterface<int> {
protected:
    void StartBookkeeping() {
        OpenGame();
        Project->Bind<BookkeepingTransport, BackEnd::IHttpTransport>(&Purse);
        Await(Boot());
    }
    void KillAndStart() {
        Kill();
        Line->IsDown = false;
        TakeOpenChange();
        StartBookkeeping();
        ++Kills;
    }
    // The server alone knows whether the last change before a kill was made. All others must add up.
    void TakeOpenChange() {
        const auto isMade = [this](const auto& change) {
            return Server->Balance(change.first) == Purse.Answered[change.first] + change.second;
        };
        if (!Purse.Open.empty() && std::ranges::all_of(Purse.Open, isMade))
            Purse.Make();
        Purse.Open.clear();
    }
    void ExpectEveryCoin() {
        Line->IsDown = false;
        Loop->Run(20);
        for (const Account* account : std::initializer_list<const Account*>{
                 &Wallet().Money, &Wallet().Energy, &Wallet().Shields, &Wallet().Crown, &Wallet().Lucky}) {
            const std::int64_t sum = Purse.Answered[account->Key()];
            EXPECT_EQ(account->Balance.Value(), sum) << account->Key();
            EXPECT_EQ(std::max<std::int64_t>(Server->Balance(account->Key()), 0), sum) << account->Key();
            EXPECT_GE(sum, 0) << account->Key();
        }
        EXPECT_LE(Wallet().Shields.Balance.Value(), Get<IShieldsService>().MaxShield());
        EXPECT_LE(Wallet().Lucky.Balance.Value(), 5);
        EXPECT_TRUE(Wallet().Energy >= Energy().MaxEnergy() || Energy().DateTimeCounter().Value())
            << "energy is missing, but none comes back";
    }

    engine::Task<> Draw() {
        const int bet = Get<INextDeckStorage>().GetMultiplierData().RewardMultiplier;
        if (co_await Energy().RemoveEnergy(bet, Why("Draw")))
            co_await Get<IGlobalRewardsService>().ApplyReward(
                std::make_shared<BlackJackReward>(Chance.Integer(0, 900)), true, Why("Hand"));
        Get<INextDeckStorage>().IncrementNextDeck();
    }
    void GiveOut() {
        auto& giveout = Get<IGiveoutRewardsService>();
        for (const auto type : {MainRewardType::RewardBundle, MainRewardType::Red_chest})
            giveout.AddReward(Get<RewardTypeExtensions>().CreateReward(type, "gift"), Why());
        giveout.PlayRewardsGiveout();
    }
    // A server refuses no call that it has made already, so answers are lost on some days and refused on
    // others.
    void SpoilTheLine() {
        if (AreAnswersLost) {
            Line->IsDown = Chance.Integer(0, 2);
            Line->LoseAnswers(1);
        } else
            Line->Refuse("update_wallet", 1);
    }
    void DoSomething() {
        using enum LuckyTransactionType;
        const std::function<void()> deeds[]{
            [this] { Draw(); },
            [this] { Draw(); },
            [this] { Wallet().Money.Sub(Chance.Integer(0, 3000), Why("Shop")); },
            [this] { Get<IShieldsService>().AddShields(Chance.Integer(1, 4), Why()); },
            [this] { Get<IShieldsService>().RemoveShields(1, Why("Attack")); },
            [this] { Get<ICountBuildingsService>().AddCrowns(Chance.Integer(0, 2), Why()); },
            [this] { Get<ILuckyService>().HandleLucky("Three", Chance.Integer(0, 2) ? Add : Subtract, 1); },
            [this] { Get<ILuckyService>().IncreaseLuckyFromBag(); },
            [this] { GiveOut(); },
            [this] { Pass(std::chrono::minutes(Chance.Integer(1, 90))); },
            [this] { Line->DelaySeconds = Chance.Integer(0, 3) * 0.1; },
            [this] { SpoilTheLine(); },
        };
        deeds[Chance.Integer(0, std::size(deeds))]();
    }

    Ledger Purse;
    const bool AreAnswersLost = GetParam() % 2;
    int Kills = 0;
    engine::Random Chance{std::uint64_t(GetParam())};
};

TEST_P(DayOfPlay, AddsUpToTheCoin) {
    StartBookkeeping();
    const engine::DateTime evening = Time + 24h;
    while (Time < evening && !HasFailure()) {
        for (int deeds = Chance.Integer(1, 12); deeds > 0; --deeds) {
            DoSomething();
            for (int frames = Chance.Integer(0, 10); frames > 0; --frames)
                Loop->RunFrame();
        }
        if (Chance.Integer(0, 2))
            KillAndStart();
        ExpectEveryCoin();
    }
    EXPECT_GT(Kills, 3);
}
INSTANTIATE_TEST_SUITE_P(Players, DayOfPlay, testing::Range(1, 11));

}
