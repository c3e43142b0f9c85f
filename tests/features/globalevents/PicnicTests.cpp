#include "engine/templates/Templates.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "picnic/Picnic.hpp"
#include "presentation/sounds/ISoundsStorage.hpp"
#include "support/WholeGame.hpp"
#include "ui/IMenuPanelService.hpp"

using namespace Features::GlobalEvents;
using namespace Picnic;
using Global::PanelName;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;

namespace {

// The game with the event's folder in its content.
class PicnicTests : public WholeGame {
protected:
    static void SetUpTestSuite() {
        WholeGame::SetUpTestSuite();
        AddPicnic();
        namespace fs = std::filesystem;
        const fs::path picnic(PROJECT_FOLDER "/tests/features/globalevents/picnic");
        fs::remove_all(Content);
        for (const char* folder : {"config/sounds/groups", "config/sounds", "config", "templates", ""}) {
            fs::create_directories(Content / folder);
            for (const auto& entry : fs::directory_iterator(fs::path(PROJECT_FOLDER "/content") / folder))
                if (const fs::path place = Content / folder / entry.path().filename(); !fs::exists(place))
                    fs::create_symlink(entry.path(), place);
        }
        fs::create_directory_symlink(picnic, Content / "templates/picnic");
        fs::create_symlink(picnic / "PicnicSounds.json", Content / "config/sounds/groups/Picnic.json");
        engine::SetContentFolder(Content);
    }
    static void TearDownTestSuite() {
        engine::SetContentFolder(PROJECT_FOLDER "/content");
        std::filesystem::remove_all(Content);
    }
    PicnicTests() {
        auto& server = Server.Line().Server;
        server.SetTable("Picnic.Definition", "ID,StartLocationNumber,WarmupLocationNumber\nPicnic_1,1,1");
        server.SetTable("EventsCalendar.MainVersion",
                        "GameContentType,GameContentID,DateStart,DateEnd,Context\n"
                        "Picnic,Picnic_1,2030-05-04 00:00:00,2030-05-05 23:59:59,");
        Play("tutorial off");
        Play("clock 2030-05-04 12:00:00");
    }
    engine::Ref<PicnicGameContentEntity> Run() {
        return Get<IGlobalEventsGameContentService>().GetEntity<PicnicGameContentEntity>();
    }
    using WholeGame::Run;
    std::string Table() { return Play("tree BlackjackGamePanel"); }
    std::string Saved() { return Server.Line().Server.StoredObject("Event", "Picnic").value_or(""); }
    bool HasMenuButton() {
        return testing::Matches(testing::Contains(PicnicMenuButton))(
            Get<Ui::IMenuPanelService>().GetAvailableButtons());
    }
    bool HasTableState() { return Get<Boot::IGameModesService>().BlackJack()->HasState<PicnicState>(); }
    void Eat() {
        Get<Rewards::IGlobalRewardsService>().ApplyReward(std::make_shared<SandwichReward>(2), false, {});
        Run(1);
    }

    static inline const std::filesystem::path Content =
        testing::TempDir() + "picnic-" + std::to_string(getpid());
};

TEST_F(PicnicTests, AppearsByItsFolderAndLeavesNothingBehind) {
    const auto panel = engine::ValueOf<PanelName>("PicnicPanel").value(); // as content names it
    Play("clock 2030-05-05 12:00:00");
    GoToTheTable();
    ASSERT_TRUE(Run());
    EXPECT_THAT(Table(), HasSubstr("PicnicButton"));
    EXPECT_EQ(Play("text PicnicButton/Body/Mark"), "!");
    EXPECT_TRUE(HasMenuButton());
    EXPECT_TRUE(HasTableState());
    Eat();
    Play("tap PicnicButton");
    Run(1);
    EXPECT_TRUE(Get<Ui::IPanelService>().IsOpen(panel));
    EXPECT_EQ(Saved(), R"({"Notify":{"FirstTimeOpenedWindow":true},"Sandwiches":2})");

    Play("clock 2030-05-06 00:00:01");
    Run(3);
    EXPECT_FALSE(Run());
    EXPECT_FALSE(Get<Ui::IPanelService>().IsOpen(panel));
    EXPECT_FALSE(Get<Ui::IPanelStorage>().Exist(panel));
    EXPECT_THAT(Table(), Not(HasSubstr("PicnicButton")));
    EXPECT_FALSE(HasMenuButton());
    EXPECT_FALSE(HasTableState());
    EXPECT_EQ(PicnicService::Alive, 0);
    Eat();
    EXPECT_TRUE(Log.Has("Unexpected reward to wallet SandwichReward"));
    EXPECT_THAT(Log.Errors, IsEmpty());
}

struct Greeting final : engine::Object, Features::BlackJack::IBlackJackCustomRewardsScenario {
    engine::Task<> Apply(engine::CancellationToken token) override { co_await engine::NextFrame(token); }
    bool CanBePlayed() override { return true; }
};

TEST_F(PicnicTests, HasNothingMoreToShowWhileItEnds) {
    using Scenarios = Features::BlackJack::IBlackJackCustomRewardsScenarioService;
    GoToTheTable();
    Run()->AddScenario(Scenarios::PostRewardsScenario, engine::Make<Greeting>());
    const auto& queue =
        *Get<Boot::IGameModesService>().BlackJack()->ResolveWithId<Scenarios>(Scenarios::PostRewardsScenario);
    EXPECT_TRUE(queue.AnyCanBePlayed());
    Run()->Deactivate();
    EXPECT_FALSE(queue.AnyCanBePlayed()) << "the table would ask an ended run for ever";
}

TEST_F(PicnicTests, RemembersOverARestartWhatThePlayerHasSeen) {
    GoToTheTable();
    Play("tap PicnicButton");
    Run(1);
    Game->Restart(false);
    GoToTheTable();
    ASSERT_TRUE(Run());
    EXPECT_THAT(Table(), Not(HasSubstr("\"!\"")));
}

TEST_F(PicnicTests, GivesItsOwnRewardAfterAKillToo) {
    GoToTheTable();
    auto& giveout = Get<Rewards::IGiveoutRewardsService>();
    giveout.AddReward(std::make_shared<SandwichReward>(3), {"Picnic"});
    giveout.PlayRewardsGiveout();
    Run(1);
    ASSERT_TRUE(Get<Ui::IPanelService>().IsOpen(PanelName::RewardsPanel));
    EXPECT_THAT(Play("tree RewardsPanel"), HasSubstr("\"3\""));
    Game->Restart(true);
    GoToTheTable();
    ASSERT_TRUE(RunUntilPaid());
    Run(1);
    EXPECT_THAT(Saved(), HasSubstr(R"("Sandwiches":3)"));
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(PicnicTests, StartsAndEndsByTheDriversCommands) {
    Server.Line().Server.SetTable("EventsCalendar.MainVersion",
                                  "GameContentType,GameContentID,DateStart,DateEnd,Context");
    GoToTheTable();
    EXPECT_EQ(Play("event"), "");
    Play("event start Picnic Picnic_1");
    Run(1);
    EXPECT_EQ(Play("event"), "Picnic Picnic_1 until 2030-05-05 23:59:59\n");
    Play("event end Picnic");
    Run(2);
    EXPECT_EQ(Play("event"), "");
    EXPECT_EQ(PicnicService::Alive, 0);
}

}
