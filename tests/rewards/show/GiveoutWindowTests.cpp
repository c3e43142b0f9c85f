#include "rewards/show/GiveoutGame.hpp"

#include "engine/ui/Button.hpp"
#include "features/blackjack/INextDeckViewService.hpp"
#include "features/chests/IChestGiver.hpp"
#include "rewards/boxes/RewardAnimationMonoComponent.hpp"
#include "rewards/reveal/GameRewardsAnimationsPlayer.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"
#include "ui/components/RendererCollectorMonoComponent.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/IPanelStorage.hpp"

using namespace engine;
using namespace Rewards;
using Global::PanelName;
using testing::ElementsAre;
using testing::HasSubstr;

namespace {

class GiveoutWindow : public GiveoutGame {
protected:
    GiveoutWindow() { // crowns open nothing, which would pay its own bonus
        Server.Line().Server.SetTable("KingdomAdvancement.Progress",
                                      "Card_type,Upgrade_number,Goal,Reward_type,Count_reward\n"
                                      "WinCombo,1,0,None,0\nEnergy_capacity,1,0,None,0\n"
                                      "Shield_capacity,1,0,None,0\nAttack,1,900,None,0\nBet,1,0,None,0\n"
                                      "Auto_play,1,900,None,0\nDaily_tasks,1,900,None,0");
    }
    void Start() {
        GiveoutGame::Start();
        _foldEvent = Get<Wallet>().BeginFoldEvent();
        _betOpacity = BetOpacity();
    }
    void Kill() {
        Game->Restart(true);
        _foldEvent = Get<Wallet>().BeginFoldEvent();
    }
    void Await(const Task<>& task, double seconds = 60) {
        ASSERT_TRUE(Loop().RunUntil([&task] { return task.IsFinished(); }, seconds));
    }
    void ExpectFreeTable() {
        EXPECT_FALSE(Giveout().GiveoutInProgress());
        EXPECT_FALSE(Get<Ui::IPanelService>().IsOpen(PanelName::InputLockPanel));
        Loop().Run(1);
        EXPECT_FALSE(Get<Ui::IPanelService>().IsOpen(PanelName::RewardsPanel));
        EXPECT_EQ(Loop().TimeScale(), 1);
        EXPECT_EQ(BetOpacity(), _betOpacity);
        WaitForTap();
    }
    std::vector<float> BetOpacity() {
        const auto bet = Get<Boot::IGameModesService>()
                             .BlackJack()
                             ->Resolve<Features::BlackJack::INextDeckViewService>()
                             ->NextDeckActor();
        std::vector<float> opacity;
        for (const auto& [view, alpha] : Ui::RendererCollector(bet->Holder()).SpriteRenderers)
            opacity.push_back(alpha);
        return opacity;
    }
    void ExpectPaidOnce(const Balances& before) {
        for (const auto& [key, sum] : SumOfAllKinds())
            EXPECT_EQ(Stored(key) - before.at(key), sum) << key;
    }
    void UseBox() {
        Get<Ui::IPanelService>()
            .GetPanelPresenter<RewardsPanelPresenter>(PanelName::RewardsPanel)
            .SetupGiveout(SpawnType::Chest, GiftType::RedBlueGiftBox, RewardsPanelCurrencyViewType::Show);
    }
    static Foundation::MetaData Why() { return Foundation::MetaDataCreator::Create("Test"); }

private:
    std::shared_ptr<void> _foldEvent; // swords are worth something
    std::vector<float> _betOpacity;
};

// STEP=1 kills it in each single frame.
TEST_F(GiveoutWindow, PaysAllKindsOnceWheneverTheGameIsKilled) {
    const int step = NumberFromOutside("STEP", 31);
    Start();
    bool wasOver = false;
    for (int frames = 1; !wasOver && !HasFailure(); frames += step) {
        SCOPED_TRACE("killed after frame " + std::to_string(frames));
        const Balances before = StoredBalances();
        const Foundation::MetaData reason{"Calendar", "null", "calendar " + std::to_string(frames)};
        Giveout().AddReward(AllKinds(), reason);
        if (frames % 2)
            UseBox();
        const Task<> giveout = Giveout().PlayRewardsGiveout();
        for (int frame = 0; frame < frames; ++frame)
            Loop().RunFrame();
        wasOver = giveout.IsFinished();
        Kill();
        WaitForTap();
        Giveout().AddReward(AllKinds(), reason); // as a feature whose claim was not saved
        Await(Giveout().PlayRewardsGiveout());
        ExpectPaidOnce(before);
        ExpectFreeTable();
    }
}

TEST_F(GiveoutWindow, PaysAndLetsGoWhenItCannotBeShown) {
    Start();
    const Balances before = StoredBalances();
    Get<Ui::IPanelStorage>().Remove(PanelName::RewardsPanel);
    Giveout().AddReward(AllKinds(), Why());
    Await(Giveout().PlayRewardsGiveout());
    EXPECT_THAT(Log.Errors, testing::Contains(HasSubstr("the give-out goes on")));
    ExpectPaidOnce(before);
    ExpectFreeTable();
}

TEST_F(GiveoutWindow, PaysWhenSomebodyClosesItHalfway) {
    Start();
    const Balances before = StoredBalances();
    UseBox();
    Giveout().AddReward(AllKinds(), Why());
    const Task<> giveout = Giveout().PlayRewardsGiveout();
    Loop().Run(1.3);
    Get<Ui::IPanelService>().HidePanelForce(PanelName::RewardsPanel);
    Await(giveout);
    ExpectPaidOnce(before);
    ExpectFreeTable();
}

TEST_F(GiveoutWindow, LeavesTheTableAsItWasThoughSomebodyClosesItAtOnce) {
    Start();
    Giveout().AddReward(Of<MoneyReward>(1), Why());
    const Task<> giveout = Giveout().PlayRewardsGiveout();
    Loop().Run(0.1);
    Get<Ui::IPanelService>().HidePanelForce(PanelName::RewardsPanel);
    Await(giveout);
    ExpectFreeTable();
}

TEST_F(GiveoutWindow, ComesInItsOwnBoxThoughAnotherOneIsStillOpen) {
    Start();
    std::vector<bool> boxes;
    const auto lookForBox = [this, &boxes] {
        const auto panel = Get<Ui::IPanelService>().GetPanel(PanelName::RewardsPanel);
        boxes.push_back(panel && panel->Holder().GetInChildren<RewardAnimationMonoComponent>());
    };
    Giveout().AddReward(Of<MoneyReward>(1), {"Test", "null", "first"});
    const Task<> first = Giveout().PlayRewardsGiveout("first");
    UseBox();
    Giveout().AddReward(Of<MoneyReward>(2), {"Test", "null", "second"});
    const Task<> second = Giveout().PlayRewardsGiveout("second");
    Loop().Run(1);
    lookForBox();
    Await(first);
    Loop().Run(1);
    lookForBox();
    Await(second);
    EXPECT_THAT(boxes, ElementsAre(false, true));
}

TEST_F(GiveoutWindow, StaysWhenAnotherShowEnds) {
    Start();
    for (double moment = 0.5; moment < 4; moment += 0.25) {
        const auto other = Game->Running().GetScope().Create<GameRewardsAnimationsPlayer>(
            Config<RewardAnimationConfig>("rewards/reveals/Storage"));
        other->Play({.Rewards = {Of<MoneyReward>(5)}}, {});
        Loop().Run(moment);
        UseBox();
        Giveout().AddReward(Of<MoneyReward>(1), Why());
        Await(Giveout().PlayRewardsGiveout());
        ExpectFreeTable();
    }
    EXPECT_THAT(Log.Errors, ElementsAre());
}

TEST_F(GiveoutWindow, TellsTheServerEachRewardsOwnReason) {
    Start();
    const std::vector<std::pair<SharedReward, std::string>> rewards{
        {Of<FoldReward>(11), "Album"}, {Of<MoneyReward>(12), "Calendar"}, {Of<FoldReward>(13), "Quest"}};
    for (const auto& [reward, source] : rewards)
        Giveout().AddReward(reward, Foundation::MetaDataCreator::Create(source));
    Line.TakeCalls();
    Await(Giveout().PlayRewardsGiveout());
    const std::vector<std::string> calls = Line.TakeCalls();
    for (const auto& [reward, source] : rewards)
        EXPECT_THAT(calls, testing::Contains(testing::AllOf(
                               HasSubstr("update_wallet"), HasSubstr(source),
                               testing::ContainsRegex(": *" + std::to_string(reward->Value()) + "[^0-9]"))));
}

TEST_F(GiveoutWindow, ShowsEachCurrencyWithPictureAndAmount) {
    Start();
    Giveout().AddReward({Of<CrownReward>(3), Of<ShieldsReward>(2), Of<FoldReward>(4)}, Why());
    const Task<> giveout = Giveout().PlayRewardsGiveout();
    Loop().Run(1);
    const auto panel = Get<Ui::IPanelService>().GetPanel(PanelName::RewardsPanel);
    ASSERT_TRUE(panel);
    std::vector<std::string> shown;
    for (const auto* view : panel->Holder().GetAllInChildren<RewardViewMonoComponent>())
        shown.push_back(view->Icon()->GetSprite()->Address + " " + view->Text()->GetText());
    EXPECT_THAT(shown, ElementsAre("icons/crown 3", "icons/shield 2", "icons/swords 4"));
    Await(giveout);
}

TEST_F(GiveoutWindow, NeedsNoBox) {
    Start();
    const std::int64_t before = Stored("money");
    Get<Ui::IPanelService>()
        .GetPanelPresenter<RewardsPanelPresenter>(PanelName::RewardsPanel)
        .SetupGiveout(SpawnType::Chest, GiftType::None, RewardsPanelCurrencyViewType::Show);
    Giveout().AddReward(Of<MoneyReward>(5), Why());
    Await(Giveout().PlayRewardsGiveout());
    EXPECT_THAT(Log.Errors, testing::Contains(HasSubstr("not contain GiftType None")));
    EXPECT_EQ(Stored("money") - before, 5);
    ExpectFreeTable();
}

TEST_F(GiveoutWindow, ShowsSixteenAtOnceAndWhatComesMeanwhileNextTime) {
    Start();
    int reveals = 0;
    const Subscription openings = Get<Ui::IPanelService>().PanelOpened().Subscribe(
        [&reveals](PanelName name) { reveals += name == PanelName::RewardsPanel; });
    const std::int64_t before = Stored("fold_currency");
    Giveout().AddReward(RewardsList(17, Of<FoldReward>(1)), Why());
    const Task<> giveout = Giveout().PlayRewardsGiveout();
    Loop().Run(1);
    Giveout().AddReward(Of<FoldReward>(100), Why());
    Await(giveout);
    EXPECT_EQ(reveals, 2);
    EXPECT_EQ(Stored("fold_currency") - before, 17);
    EXPECT_TRUE(Giveout().RewardsExist());
    Await(Giveout().PlayRewardsGiveout());
    EXPECT_EQ(Stored("fold_currency") - before, 117);
}

TEST_F(GiveoutWindow, IsSoonThroughForAPlayerWhoTaps) {
    Start();
    UseBox();
    Giveout().AddReward({Of<MoneyReward>(10), Of<EnergyReward>(1), Of<FoldReward>(1)}, Why());
    const Task<> giveout = Giveout().PlayRewardsGiveout();
    Loop().Run(0.2);
    Get<Input>().Press({540, 960});
    Get<Input>().Release();
    const std::int64_t begin = Loop().FrameCount();
    Await(giveout);
    EXPECT_LE(double(Loop().FrameCount() - begin) * FrameLoop::UsualFrame, 1.3)
        << "half a second of it to read what he has got";
    ExpectFreeTable();
}

TEST_F(GiveoutWindow, LetsPassByWhatAnotherWindowHasShown) {
    Start();
    for (const bool areKnown : {true, false}) {
        Get<Ui::IPanelService>()
            .GetPanelPresenter<RewardsPanelPresenter>(PanelName::RewardsPanel)
            .Next.AreKnown |= areKnown; // the last give-out has put it back
        Giveout().AddReward(Of<MoneyReward>(10), Why());
        const Task<> giveout = Giveout().PlayRewardsGiveout();
        Loop().Run(4);
        EXPECT_EQ(giveout.IsFinished(), areKnown);
        Await(giveout);
    }
}

TEST_F(GiveoutWindow, ShowsWhatTookThePlaceOfAKnownReward) {
    Start();
    Get<Ui::IPanelService>().GetPanelPresenter<RewardsPanelPresenter>(PanelName::RewardsPanel).Next.AreKnown =
        true;
    Giveout().AddReward(Of<EventReward>(10), Why()); // its event has ended
    const Task<> giveout = Giveout().PlayRewardsGiveout();
    Loop().Run(4);
    EXPECT_FALSE(giveout.IsFinished());
    Await(giveout);
}

// Opens chests as slowly as the test wants.
class SlowChestGiver final : public Object, public Features::Collections::IChestGiver {
public:
    Task<> OpenChests(RewardsGroup chests) override {
        for (const StorageRewardData& chest : chests)
            Opened.push_back(chest.MetaData.CallId);
        co_await Until([this] { return HasEnded; });
    }
    std::vector<std::string> Opened;
    bool HasEnded = false;
};

TEST_F(GiveoutWindow, KeepsChestsUntilTheyHaveBeenOpened) {
    Start();
    const std::int64_t before = Stored("money");
    const auto bindGiver = [this]() -> SlowChestGiver& {
        Scope& scope = Game->Running().GetScope();
        scope.Bind<SlowChestGiver, Features::Collections::IChestGiver>();
        return scope.Get<SlowChestGiver>();
    };
    SlowChestGiver& giver = bindGiver();
    Giveout().AddReward({Chest(), Chest()}, {"Test", "null", "chests"});
    Giveout().PlayRewardsGiveout();
    Loop().Run(12);
    EXPECT_THAT(giver.Opened, ElementsAre("chests-1", "chests-2"));
    EXPECT_EQ(Stored("money") - before, 0) << "the purse must not tell what the player hasn't seen";
    EXPECT_TRUE(Giveout().GiveoutInProgress());

    Kill();
    SlowChestGiver& next = bindGiver();
    ASSERT_TRUE(Loop().RunUntil([&next] { return !next.Opened.empty(); }));
    EXPECT_THAT(next.Opened, ElementsAre("chests-1", "chests-2"));
    next.HasEnded = true;
    WaitForTap();
    EXPECT_EQ(Stored("money") - before, 6);
    Kill();
    WaitForTap();
    EXPECT_FALSE(Giveout().RewardsExist());
}

}
