#include "engine/ui/CanvasGroup.hpp"
#include "support/LogCapture.hpp"

#include "driver/Driver.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/host/Display.hpp"
#include "engine/storage/Files.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/Button.hpp"
#include "engine/ui/TextField.hpp"

#include <gmock/gmock.h>

using namespace engine;
using testing::AllOf;
using testing::EndsWith;
using testing::HasSubstr;

namespace {

class DrivenScreen : public testing::Test, public Driving::IDrivenGame {
protected:
    DrivenScreen() {
        SetContentFolder(PROJECT_FOLDER "/tests/driver/content");
        AddEngineComponents();
        SceneObject& eye = Run.GetWorld().Create("Camera", Run.GetWorld().Root());
        eye.GetTransform().SetLocalPosition({0, 0, -100});
        Run.SetCamera(eye.AddComponent<Camera>());
        TemplateHandle("Screen").Instantiate<Canvas>(Run.GetWorld().Root()).SetCamera(Run.GetCamera());
        Driver.Do("run 0.1");
    }
    World& GetWorld() override { return Run.GetWorld(); }
    Input& GetInput() override { return Run.GetInput(); }
    Camera& GetCamera() override { return *Run.GetCamera(); }
    void SaveScreenshot(const std::filesystem::path&) override {}
    void Restart(bool) override {}

    LogCapture Log;
    Session Run{"Driven"};
    Driving::Driver Driver{*this};
};

}

TEST_F(DrivenScreen, TapsThroughTheRealInputPath) {
    int taps = 0;
    const Subscription plain = Driver.Find("PlainButton").Get<Button>()->Clicked.Subscribe([&] { ++taps; });
    const Subscription covered =
        Driver.Find("CoveredButton").Get<Button>()->Clicked.Subscribe([&] { ++taps; });
    EXPECT_EQ(Driver.Run("tap PlainButton"), "ok");
    EXPECT_EQ(taps, 1);
    EXPECT_THAT(Driver.Run("tap CoveredButton"), AllOf(HasSubstr("error"), HasSubstr("Cover")));
    Driver.Find("PlainButton").Get<Button>()->SetInteractable(false);
    EXPECT_THAT(Driver.Run("tap PlainButton"), HasSubstr("error"));
    EXPECT_EQ(taps, 1);
}

TEST_F(DrivenScreen, TapsBesideWhatCoversTheMiddle) {
    int taps = 0;
    auto& cover = Driver.Find("Cover");
    cover.Rect()->SetSize({100, 100});
    const Subscription clicks =
        Driver.Find("CoveredButton").Get<Button>()->Clicked.Subscribe([&] { ++taps; });
    EXPECT_EQ(Driver.Run("tap CoveredButton"), "ok");
    EXPECT_EQ(taps, 1);
}

TEST_F(DrivenScreen, TapsThroughWhatHasShrunkToNothing) {
    Driver.Find("Cover").GetTransform().SetLocalScale({});
    EXPECT_EQ(Driver.Run("tap CoveredButton"), "ok");
}

TEST_F(DrivenScreen, WaitsForNoTapWhileNobodyPlays) {
    const Task<> before = Driver.Find("PlainButton").Get<Button>()->WaitForClick({});
    EXPECT_FALSE(before.IsFinished());
    Pace::Current().SetInstant(true);
    EXPECT_TRUE(before.IsFinished());
    EXPECT_TRUE(Driver.Find("PlainButton").Get<Button>()->WaitForClick({}).IsFinished());
}

TEST_F(DrivenScreen, HoldsUntilTheFingerIsLifted) {
    int taps = 0;
    const Subscription clicks = Driver.Find("PlainButton").Get<Button>()->Clicked.Subscribe([&] { ++taps; });
    Driver.Do("press PlainButton");
    Driver.Do("run 3");
    EXPECT_EQ(taps, 0);
    Driver.Do("release");
    EXPECT_EQ(taps, 1);
}

TEST_F(DrivenScreen, TapsNothingWhenTheFingerIsTakenAway) {
    int taps = 0;
    const Subscription clicks = Driver.Find("PlainButton").Get<Button>()->Clicked.Subscribe([&] { ++taps; });
    Driver.Do("press PlainButton");
    GetInput().Cancel();
    Driver.Do("release");
    EXPECT_EQ(taps, 0);
    Driver.Do("tap PlainButton");
    EXPECT_EQ(taps, 1);
}

TEST_F(DrivenScreen, TapsAButtonAlsoByAnEdgeThatGivesWay) {
    int taps = 0;
    SceneObject& button = Driver.Find("PlainButton");
    const Subscription clicks = button.Get<Button>()->Clicked.Subscribe([&] { ++taps; });
    GetInput().Press(GetCamera().WorldToScreen(button.GetTransform().ToWorld().Point({145, 0, 0})));
    button.GetTransform().SetLocalScale(Vector3::All(0.9f));
    GetInput().Release();
    EXPECT_EQ(taps, 1);
}

TEST_F(DrivenScreen, MeansBothOfTwoQuickTapsForWhatLiesThereAtTheFirst) {
    int taps = 0;
    const auto count = [&taps] { ++taps; };
    const Subscription plain = Driver.Find("PlainButton").Get<Button>()->Clicked.Subscribe(count);
    Driver.Do("tap PlainButton");
    Driver.Do("again");
    EXPECT_EQ(taps, 2);

    SceneObject& window = Driver.Find("Cover");
    const Subscription covered = Driver.Find("CoveredButton").Get<Button>()->Clicked.Subscribe(count);
    const Subscription closing =
        window.AddComponent<Button>().Clicked.Subscribe([&window] { window.SetActive(false); });
    Driver.Do("tap Cover");
    Driver.Do("again");
    EXPECT_EQ(taps, 2);
    Driver.Do("run 0.6");
    Driver.Do("again");
    EXPECT_EQ(taps, 3);
}

TEST_F(DrivenScreen, LetsAFingerThatTapsOnFindOnlyWhatItCanHaveRead) {
    SceneObject& window = Driver.Find("Cover");
    window.AddComponent<Button>();
    struct Case {
        const char* Button;
        double Pace, SecondsToRead;
    };
    for (const auto& [name, pace, secondsToRead] :
         {Case("CoveredButton", 0.35, 0.5), Case("CoveredButton", 1.5, 0.5), Case("Price", 0.35, 2),
          Case("Price", 1.5, 1)}) {
        int taps = 0;
        const Subscription count = Driver.Find(name).Get<Button>()->Clicked.Subscribe([&taps] { ++taps; });
        window.SetActive(true);
        Driver.Do("run 5"); // the finger has rested
        Driver.Do("tap Cover");
        Driver.Do(name == std::string_view("Price") ? "again 280 0" : "again");
        window.SetActive(false);
        double seconds = 0;
        while (taps == 0 && seconds < 5) {
            Driver.Do("run " + std::to_string(pace - 0.08)); // a tap lasts that long
            Driver.Do("again");
            seconds += pace;
        }
        EXPECT_GE(seconds, secondsToRead) << name << " every " << pace;
        EXPECT_LT(seconds, secondsToRead + pace + 0.2) << name << " every " << pace;
    }
}

TEST_F(DrivenScreen, HearsWhoHasJustMissedAButton) {
    int taps = 0;
    const Subscription count = Driver.Find("PlainButton").Get<Button>()->Clicked.Subscribe([&] { ++taps; });
    Driver.Do("tap PlainButton");
    Driver.Do("run 5");
    Driver.Do("again 0 70");
    Driver.Do("run 0.35");
    Driver.Do("again 0 -70");
    EXPECT_EQ(taps, 2);
}

TEST_F(DrivenScreen, TellsAPriceThatLayBesideTheFingerFromOneThatIsUncovered) {
    SceneObject& window = Driver.Find("Cover");
    SceneObject& button = Driver.Find("CoveredButton");
    int taps = 0;
    const Subscription count = Driver.Find("Price").Get<Button>()->Clicked.Subscribe([&taps] { ++taps; });
    for (const bool isUncovered : {true, false}) {
        window.SetActive(false);
        Driver.Do("tap CoveredButton");
        Driver.Do("run 5");
        window.SetActive(isUncovered);
        Driver.Do("again 140 0"); // the edge of the button, or the window above it
        button.GetTransform().SetLocalScale(Vector3::All(0.9f)); // gives way
        Driver.Do("run 0.1");
        button.GetTransform().SetLocalScale(Vector3::All(1));
        window.SetActive(false);
        Driver.Do("run 0.85");
        Driver.Do("again 65 0");
        EXPECT_EQ(taps, isUncovered ? 0 : 1);
    }
}

TEST_F(DrivenScreen, FindsNoPriceThatNobodyHasRead) {
    SceneObject& price = Driver.Find("Price");
    int taps = 0;
    const Subscription count = price.Get<Button>()->Clicked.Subscribe([&taps] { ++taps; });
    Driver.Find("Cover").SetActive(false);
    Driver.Do("tap PlainButton");
    price.SetActive(false);
    price.SetActive(true);
    Driver.Do("again 280 -300");
    EXPECT_EQ(taps, 0);
    Driver.Do("tap Price"); // as who has read it
    EXPECT_EQ(taps, 1);
}

TEST_F(DrivenScreen, TellsWhatLiesUnderTheFingerAndWhatTakesItsTap) {
    SceneObject& button = Driver.Find("PlainButton");
    button.GetWorld().CreateRect("Words", button).AddComponent<Text>().SetText("Free");
    Driver.Do("tap PlainButton");
    EXPECT_THAT(Driver.Do("under"), EndsWith("/PlainButton \"Free\" [button]"));
    EXPECT_EQ(Driver.Do("again"), Driver.Do("under"));
    Driver.Find("Cover").AddComponent<Button>();
    Driver.Do("run 0.4");
    EXPECT_THAT(Driver.Do("again 0 -300"), HasSubstr("/Cover "));
    Driver.Find("Cover").SetActive(false);
    EXPECT_THAT(Driver.Do("under"), HasSubstr("/CoveredButton "));
    EXPECT_EQ(Driver.Do("again"), ""); // too soon
}

TEST_F(DrivenScreen, LooksAroundForWhatTakesTaps) {
    Driver.Do("tap PlainButton");
    EXPECT_THAT(Driver.Do("around"), AllOf(HasSubstr("-150 -60 150 60 Screen/PlainButton [button]\n"),
                                           testing::Not(HasSubstr("Price"))));
    Driver.Find("Cover").SetActive(false);
    EXPECT_THAT(Driver.Do("around"), HasSubstr("200 -360 360 -240 Screen/Price [button] to be read\n"));
}

TEST_F(DrivenScreen, WritesIntoAFieldWhatFits) {
    const auto& field = *Driver.Find("NameField").Get<TextField>();
    Driver.Do("type nobody listens yet");
    Driver.Do("tap NameField");
    Driver.Do("type Zoë");
    Driver.Do("key Home");
    Driver.Do("type Anna");
    EXPECT_EQ(field.GetText(), "AnnZoë");
    Driver.Do("type x");
    Driver.Do("key Backspace");
    EXPECT_EQ(field.GetText(), "AnZoë");
}

TEST_F(DrivenScreen, ScrollsByDragging) {
    const RectTransform& content = *Driver.Find("Content").Rect();
    Driver.Do("drag List 0 200 0.5");
    EXPECT_GT(content.AnchoredPosition().y, 150);
    Driver.Do("drag List 0 -900 0.2");
    Driver.Do("run 2");
    EXPECT_NEAR(content.AnchoredPosition().y, 0, 1); // springs back at its end
}

TEST_F(DrivenScreen, StopsAGlidingListWithAFingerThatTapsNothing) {
    int taps = 0;
    const Subscription goods = Driver.Find("Goods").Get<Button>()->Clicked.Subscribe([&] { ++taps; });
    const RectTransform& content = *Driver.Find("Content").Rect();
    Driver.Do("drag List 0 200 0.1");
    Driver.Do("run 0.1");
    Driver.Do("press List");
    const float place = content.AnchoredPosition().y;
    Driver.Do("run 0.1");
    EXPECT_EQ(content.AnchoredPosition().y, place);
    Driver.Do("release");
    EXPECT_EQ(taps, 0);
    Driver.Do("tap List");
    EXPECT_EQ(taps, 1);
}

TEST_F(DrivenScreen, TapsByASlipAndNotByASwipeWhereTheListHasNowhereToGo) {
    int taps = 0;
    const Subscription goods = Driver.Find("Goods").Get<Button>()->Clicked.Subscribe([&] { ++taps; });
    const auto slide = [&](float shareOfScreen) {
        taps = 0;
        Driver.Do("press List");
        GetInput().Move(GetInput().Place() + Vector2{0, shareOfScreen * GetCamera().ScreenSize().y});
        Driver.Do("release");
        return taps;
    };
    for (const float length : {300, 404}) { // the list is 400 high
        Driver.Find("Content").Rect()->SetSizeDelta({0, length});
        EXPECT_EQ(slide(0.015f), 1) << length;
        EXPECT_EQ(slide(0.03f), 0) << length;
    }
}

TEST_F(DrivenScreen, SpringsBackAlsoWhenTheListWasHiddenInTheMiddleOfADrag) {
    const RectTransform& content = *Driver.Find("Content").Rect();
    Driver.Do("press List");
    GetInput().Move(GetInput().Place() + Vector2{0, 300});
    EXPECT_LT(content.AnchoredPosition().y, -50);
    SceneObject& list = Driver.Find("List");
    list.SetActive(false);
    Driver.Do("release");
    list.SetActive(true);
    Driver.Do("run 2");
    EXPECT_NEAR(content.AnchoredPosition().y, 0, 1);
}

TEST_F(DrivenScreen, TellsThingsOfOneNameApart) {
    SceneObject& list = Driver.Find("List");
    for (const char* text : {"first", "second", "third"}) {
        SceneObject& row = list.GetWorld().CreateRect("Row", list);
        row.AddComponent<Text>().SetText(text);
    }
    EXPECT_EQ(Driver.Do("text Row#1"), "first");
    EXPECT_EQ(Driver.Do("text List/Row#2"), "second");
    EXPECT_EQ(Driver.Do("text Row"), "third");
    EXPECT_THAT(Driver.Run("tap Row#4"), HasSubstr("Row#4 is not visible"));
    Driver.Find("Row#1").Rect()->SetAnchoredPosition({0, 5000});
    EXPECT_EQ(Driver.Do("text Row#2"), "second");
}

TEST_F(DrivenScreen, ShowsEverythingBelowTheWorldWhereverItLooks) {
    GetCamera().GetTransform().SetLocalPosition({0, 5000, -100});
    Driver.Do("run 0.1"); // the canvas follows
    EXPECT_THAT(Driver.Run("tree"), testing::StartsWith("World\n  Screen"));
}

TEST_F(DrivenScreen, TellsWhoKeepsAButtonFromBeingTapped) {
    Driver.Find("PlainButton").AddComponent<CanvasGroup>().Interactable = false;
    EXPECT_EQ(Driver.Run("tap PlainButton"),
              "error: PlainButton is disabled: the canvas group of PlainButton is off");
}

TEST_F(DrivenScreen, ShortensWhatFillsPages) {
    DebugLog::Normal("[Network] " + std::string(5000, 'x'));
    EXPECT_LT(Driver.Do("log").size(), 400u);
    DebugLog::Normal("[Network] " + std::string(5000, 'x'));
    EXPECT_GT(Driver.Do("log Network").size(), 5000u);
}

TEST_F(DrivenScreen, HelpsWithAWrongName) {
    EXPECT_THAT(Driver.Run("tap PlaneButton"), AllOf(HasSubstr("error"), HasSubstr("PlainButton")));
    EXPECT_THAT(Driver.Run("tapp PlainButton"), HasSubstr("error"));
}
