#include "engine/tasks/LostErrors.hpp"
#include "features/player/IPlayerService.hpp"
#include "features/player/IPlayerStatisticManipulateDataService.hpp"
#include "features/player/PlayerLevelProgress.hpp"
#include "features/player/PlayerStatisticPanelPresenter.hpp"
#include "features/player/PlayerStatisticRuntimeDataService.hpp"
#include "features/raids/FakePlayer.hpp"
#include "support/WholeGame.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

using namespace Features::Player;
using Global::PanelName;
using testing::ContainsRegex;
using testing::HasSubstr;

namespace {

class PlayerAtHome : public WholeGame {
protected:
    void Open(PanelName panelName) {
        ASSERT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState));
        Get<Ui::ISinglePanelScenarioService>().OpenPanelWithoutInputCheck(panelName);
        Run(1);
    }
    std::string Saved(const char* key) {
        return Server.Line().Server.StoredObject("PlayerSaveData", key).value_or("");
    }
    const Features::Raids::FakePlayer& Data() { return Get<IPlayerService>().Data(); }
};

}

TEST_F(PlayerAtHome, GetsANameThatIsSavedOnceHeHasChosen) {
    Open(PanelName::PlayerProfileChangerPanel);
    const std::string first = Data().Name;
    EXPECT_THAT(first, ContainsRegex("^Player[0-9]{3,6}$"));
    EXPECT_EQ(Saved("PlayerProfile"), "");
    Game->Restart(false);
    Open(PanelName::PlayerProfileChangerPanel);
    EXPECT_EQ(Data().Name, first);
    Play("tap NameField");
    for (int letter = 0; letter < 12; ++letter)
        Play("key Backspace");
    Play("type Anna");
    Play("tap SelectIcon#3");
    Play("tap SaveButton");
    Run(1);
    EXPECT_EQ(Saved("PlayerProfile"),
              R"({"PlayerProfileSaveData":{"PlayerIconIndex":2,"PlayerNickName":"Anna"}})");
    Game->Restart(false);
    ASSERT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState));
    EXPECT_EQ(Data().Name, "Anna");
    EXPECT_EQ(Data().IconIndex, 2);
}

TEST_F(PlayerAtHome, SavesWhatHeChangesAfterASave) {
    Open(PanelName::PlayerProfileChangerPanel);
    Play("tap SelectIcon#3");
    Play("tap SaveButton");
    Run(1);
    Play("tap SelectIcon#2");
    Play("tap SaveButton");
    Run(1);
    EXPECT_THAT(Saved("PlayerProfile"), HasSubstr(R"("PlayerIconIndex":1)"));
    Play("tap NameField");
    Play("type Anna");
    Play("tap SaveButton");
    Run(1);
    EXPECT_THAT(Saved("PlayerProfile"), HasSubstr("Anna"));
    Play("tap SelectIcon#3");
    Play("tap PlayerProfileChangerPanel/Window/CloseButton");
    Run(1);
    EXPECT_THAT(Saved("PlayerProfile"), HasSubstr(R"("PlayerIconIndex":2)"));
}

TEST_F(PlayerAtHome, KeepsHisNewNameThroughAnOutageAndARefusal) {
    Open(PanelName::PlayerProfileChangerPanel);
    Play("server down");
    Get<IPlayerService>().ChangeNickName("Anna");
    Get<IPlayerService>().SaveProfileView();
    Run(10);
    Play("server up");
    TapUntilConnected();
    Run(2);
    EXPECT_THAT(Saved("PlayerProfile"), HasSubstr("Anna"));
    Game->Restart(false);
    ASSERT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState));
    EXPECT_EQ(Data().Name, "Anna");
}

TEST_F(PlayerAtHome, KeepsALongNameThatHeOnlyLooksAt) {
    ASSERT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState));
    Get<IPlayerService>().ChangeNickName("Annabella the Magnificent");
    Open(PanelName::PlayerProfileChangerPanel);
    Play("tap NameField");
    Play("key Enter");
    EXPECT_EQ(Data().Name, "Annabella the Magnificent");
}

TEST_F(PlayerAtHome, KeepsHisNameWhenNothingIsLeftOfTheNewOne) {
    ASSERT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState));
    Get<IPlayerService>().ChangeNickName("Ann");
    Open(PanelName::PlayerProfileChangerPanel);
    for (const auto& [written, kept] : {std::pair{"محمد علي", "Ann"}, {"محمد Max ", "Max"}}) {
        Play("tap NameField");
        for (int letter = 0; letter < 3; ++letter)
            Play("key Backspace");
        Play(std::string("type ") + written);
        Play("key Enter");
        EXPECT_EQ(Data().Name, kept);
        EXPECT_THAT(Play("tree NameField"), HasSubstr(kept));
    }
}

TEST_F(PlayerAtHome, WritesAnAccentOntoTheLetterBeforeIt) {
    Open(PanelName::PlayerProfileChangerPanel);
    Play("tap NameField");
    for (int letter = 0; letter < 12; ++letter)
        Play("key Backspace");
    for (const char* written : {"Noe\u0308l", "e", "\u0301", "\u0301", "α\u0301"})
        Play(std::string("type ") + written);
    Play("key Enter");
    EXPECT_EQ(Data().Name, "Noëléά");
}

TEST_F(PlayerAtHome, SavesNothingWhenNothingHasChanged) {
    Open(PanelName::PlayerProfileChangerPanel);
    Server.Line().TakeCalls();
    Get<IPlayerService>().SaveProfileView();
    Run(1);
    EXPECT_TRUE(Server.Line().TakeCalls().empty());
}

TEST_F(PlayerAtHome, SeesWhatHeHasDone) {
    Open(PanelName::SettingsPanel);
    Get<IPlayerStatisticManipulateDataService>().Add(PlayerStatisticType::Doors_Opened, 1'234'567);
    Run(1);
    EXPECT_THAT(Saved("Statistic"), HasSubstr(R"("Doors_Opened":1234567)"));
    EXPECT_THAT(Saved("Statistic"), HasSubstr(R"("Building":1)"));
    Play("tap CloseButton");
    Open(PanelName::PlayerStatisticPanel);
    const std::string shown = Play("tree PlayerStatisticPanel");
    for (const char* text : {"BUILDINGS DESTROYED", "DOORS OPENED", "1 234 567"})
        EXPECT_THAT(shown, HasSubstr(text));
}

TEST_F(PlayerAtHome, CountsTheMinutesUntilTheServerFails) {
    ASSERT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState));
    Run(121);
    EXPECT_THAT(Saved("Statistic"), HasSubstr(R"("Play_Time":120)"));
    bool wasLost = false;
    const auto lost = engine::LostErrors().Subscribe([&](const std::exception_ptr&) { wasLost = true; });
    Play("server down");
    Run(61);
    Play("server up");
    Run(121);
    EXPECT_THAT(Saved("Statistic"), HasSubstr(R"("Play_Time":120)"));
    EXPECT_FALSE(wasLost) << "a raid would end by it";
}

TEST(PlayerLevels, LeadFromOneGoalToTheNext) {
    const auto levels = engine::Make<PlayerStatisticRuntimeDataService>();
    levels->PlayerLevels() = {5, 5, 10};
    struct Case {
        int Crowns, Required, Before, Next;
    };
    for (const auto& [crowns, required, before, next] :
         {Case{3, 5, 0, 5}, Case{5, 5, 5, 10}, Case{6, 10, 5, 10}, Case{10, 10, 10, 0}, Case{12, 0, 10, 0}}) {
        EXPECT_EQ(levels->GetRequiredBuyBuildings(crowns), required) << crowns;
        EXPECT_EQ(levels->GetBeforeRequiredBuyBuildings(crowns), before) << crowns;
        EXPECT_EQ(levels->GetNextRequiredBuyBuildings(crowns), next) << crowns;
    }
    EXPECT_FLOAT_EQ(PlayerLevelProgress(*levels, 7), 0.4f);
    EXPECT_FLOAT_EQ(PlayerLevelProgress(*levels, 12), 1) << "there is no next level";
    levels->SetReachedLevel(8);
    EXPECT_FLOAT_EQ(PlayerLevelProgress(*levels, 3), 0.6f);
}

TEST(PlayTime, IsShownByItsTwoLargestUnits) {
    const std::vector<std::pair<int, const char*>> cases{
        {0, "0s"},       {60, "60s"},     {120, "2m 0s"},   {3600, "60m 0s"},
        {3660, "1h 1m"}, {7200, "2h 0m"}, {86460, "1d 0h"}, {90000, "1d 1h"},
    };
    for (const auto& [seconds, text] : cases)
        EXPECT_EQ(PlayTimeText(seconds), text);
}
