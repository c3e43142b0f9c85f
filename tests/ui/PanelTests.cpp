#include "engine/ui/CanvasGroup.hpp"
#include "ui/UiGame.hpp"

#include "foundation/names/IndexGenerator.hpp"
#include "ui/loading/InputLockPanel.hpp"
#include "ui/loading/LoadingScreenService.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/IPanelStorage.hpp"
#include "ui/panels/IUIFactory.hpp"
#include "ui/panels/PanelAnimationsMonoComponent.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/reconnection/ReconnectionCircle.hpp"
#include "ui/reconnection/ReconnectionCirclePanel.hpp"
#include "ui/reconnection/ReconnectionPanelPresenter.hpp"
#include "ui/scenarios/SinglePanelScenarioService.hpp"

using namespace engine;
using Global::PanelName;
using testing::ElementsAre;
using Ui::IPanelPresenterLogic;

namespace {

// A presenter that takes its time and fails when the test says so.
template <class Panel>
class MoodyPresenter final : public Ui::PanelPresenter<Panel> {
public:
    inline static std::function<double()> Delay = [] { return 0.0; };
    inline static std::function<bool()> Fails = [] { return false; };

    Task<> Initialize() override { return Act(); }
    Task<> OnClosed() override {
        co_await Act();
        co_await Ui::PanelPresenter<Panel>::OnClosed();
    }

private:
    static Task<> Act() {
        if (const double seconds = Delay(); seconds > 0)
            co_await Seconds(seconds);
        if (Fails())
            throw std::runtime_error("a bad day");
    }
};
using MoodyScreen = MoodyPresenter<Ui::BlackScreenPanel>;
using MoodyCircle = MoodyPresenter<Ui::ReconnectionCirclePanel>;

class Panels : public UiGame {
protected:
    Panels() {
        MoodyScreen::Delay = MoodyCircle::Delay = [] { return 0.0; };
        MoodyScreen::Fails = MoodyCircle::Fails = [] { return false; };
        _subscriptions += Service.PanelOpened().Subscribe([this](PanelName name) { Note("opened", name); });
        _subscriptions += Service.PanelClosed().Subscribe([this](PanelName name) { Note("closed", name); });
    }
    void UseMoodyPresenters() {
        Ui::PanelPresenterTypes::Add<MoodyScreen>(PanelName::BlackScreenPanel);
        Ui::PanelPresenterTypes::Add<MoodyCircle>(PanelName::ReconnectionCircle);
        Await(Get<Ui::IPanelStorage>().WarmUp({}));
    }
    Task<> Open(PanelName name) { co_await Service.OpenPanelWithPresenter<IPanelPresenterLogic>(name); }
    // A panel that stays while windows come and go over it.
    Ui::PanelBase& AddScreenBehind() {
        auto& layer = Get<Ui::IUIFactory>().GetRootFor(Global::PanelLocation::Default);
        auto& screen = TemplateHandle("panels/ReconnectionCircle").Instantiate<Ui::PanelBase>(layer);
        screen.Holder().SetName("EventPanel");
        Service.GetPanelPresenter(PanelName::EventPanel).Construct(screen);
        Service.AddOpenedPanel(screen);
        return screen;
    }
    void TapToReconnect() {
        const auto panel = Service.GetOpenedPanel<Ui::ReconnectionPanel>();
        if (panel && panel->ClickButton().CanBeTapped())
            panel->ClickButton().Click();
    }
    int ObjectsOnScreen() {
        using enum Global::PanelLocation;
        int count = -1; // the loading screen is always there
        for (const auto layer : {Content, Effects, Technical})
            count += int(Get<Ui::IUIFactory>().GetRootFor(layer).Children().size());
        return count;
    }

    std::vector<std::string> Events;
    Ui::IPanelService& Service = Get<Ui::IPanelService>();

private:
    void Note(const char* what, PanelName name) { Events.push_back(what + (" " + NameOf(name))); }
    Subscriptions _subscriptions;
};

}

TEST(PanelNames, AreTheIdsOfTheirNames) {
    const std::map<PanelName, std::string> exceptions{
        {PanelName::OfferOnePlusTwo, "OfferOnePlusTwoPanel"},
        {PanelName::RateusSorryPanel, "RateUsSorryPanel"},
    };
    int count = 0;
    for (const auto& [name, value] : TypeOf<PanelName>().Values) {
        const auto code = PanelName(value);
        const std::string source = exceptions.contains(code) ? exceptions.at(code) : std::string(name);
        EXPECT_EQ(Foundation::IndexGenerator::GenerateIndex(source), value) << name;
        ++count;
    }
    EXPECT_EQ(count, 71);
}

TEST_F(Panels, ComeWithoutInputAndGoWhole) {
    Await(Open(PanelName::BlackScreenPanel));
    const Ref<Ui::PanelBase> panel = Service.GetPanel(PanelName::BlackScreenPanel);
    ASSERT_TRUE(panel);
    EXPECT_TRUE(panel->Get<CanvasGroup>()->Interactable);
    EXPECT_LT(panel->Get<CanvasGroup>()->Alpha, 0.1f);
    Run(0.5);
    EXPECT_EQ(panel->Get<CanvasGroup>()->Alpha, 1);

    Await(Service.HidePanelWithAnimation(PanelName::BlackScreenPanel));
    Run(0.1);
    EXPECT_FALSE(panel);
    EXPECT_FALSE(Service.IsOpen(PanelName::BlackScreenPanel));
    EXPECT_EQ(Get<SlowAssets>().Held["templates/panels/BlackScreenPanel"], 0);
    EXPECT_THAT(Events, ElementsAre("opened BlackScreenPanel", "closed BlackScreenPanel"));
}

TEST_F(Panels, SayWhichOfThemFailsAndLeaveNothingBehind) {
    UseMoodyPresenters();
    MoodyScreen::Fails = [] { return true; };
    Open(PanelName::BlackScreenPanel);
    Run(0.1);
    EXPECT_TRUE(Log.Has("BlackScreenPanel did not open: runtime_error: a bad day"));

    // The presenter of another panel.
    Ui::PanelPresenterTypes::Add<MoodyCircle>(PanelName::BlackScreenPanel);
    Await(Get<Ui::IPanelStorage>().WarmUp({}));
    Open(PanelName::BlackScreenPanel);
    Run(0.1);
    EXPECT_TRUE(Log.Has("BlackScreenPanel did not open: bad_cast"));
    EXPECT_EQ(ObjectsOnScreen(), 0);
}

TEST_F(Panels, AreClosedBeforeTheyOpenAgain) {
    UseMoodyPresenters();
    MoodyScreen::Delay = [] { return 0.3; };
    // At the same moment, and again while the first is still being closed.
    Open(PanelName::BlackScreenPanel);
    Open(PanelName::BlackScreenPanel);
    Run(0.4);
    Service.HidePanelForce(PanelName::BlackScreenPanel);
    Open(PanelName::BlackScreenPanel);
    Run(3);
    EXPECT_EQ(ObjectsOnScreen(), 1);
    EXPECT_TRUE(Service.IsOpen(PanelName::BlackScreenPanel));
    EXPECT_EQ(Service.GetOpenedPanels().size(), 1u);
    for (std::size_t index = 0; index < Events.size(); ++index)
        EXPECT_EQ(Events[index], index % 2 ? "closed BlackScreenPanel" : "opened BlackScreenPanel") << index;
}

TEST_F(Panels, OpenAnewInTheFrameInWhichTheirObjectGoes) {
    Await(Open(PanelName::BlackScreenPanel));
    Service.GetPanel(PanelName::BlackScreenPanel)->Holder().Destroy();
    Await(Open(PanelName::BlackScreenPanel));
    Run(0.1);
    EXPECT_TRUE(Service.IsOpen(PanelName::BlackScreenPanel));
    EXPECT_EQ(ObjectsOnScreen(), 1);
}

// As a give-out does with all that is open.
TEST_F(Panels, GoForGoodAlthoughTheyAreHiddenAndShownOnTheirWayOut) {
    Await(Open(PanelName::BlackScreenPanel));
    Run(0.5);
    auto& animations =
        *Service.GetPanel(PanelName::BlackScreenPanel)->Get<Ui::PanelAnimationsMonoComponent>();
    const Task<> closing = Service.HidePanelWithAnimation(PanelName::BlackScreenPanel);
    Run(0.05);
    EXPECT_FALSE(Service.IsOpen(PanelName::BlackScreenPanel));
    animations.Hide();
    animations.Show();
    Run(0.5);
    EXPECT_TRUE(closing.IsFinished());
    EXPECT_EQ(ObjectsOnScreen(), 0);
}

TEST_F(Panels, StayClosableWhateverHappens) {
    UseMoodyPresenters();
    Random chance(7);
    Get<SlowAssets>().Delay = [&] { return chance.Fraction() < 0.5 ? chance.Real(0, 0.4) : 0.0; };
    MoodyScreen::Delay =
        MoodyCircle::Delay = [&] { return chance.Fraction() < 0.3 ? chance.Real(0, 0.5) : 0.0; };
    MoodyScreen::Fails = MoodyCircle::Fails = [&] { return chance.Fraction() < 0.1; };
    const std::vector names{PanelName::BlackScreenPanel, PanelName::ReconnectionCircle};
    const auto& screen = AddScreenBehind();
    auto& loading = Get<Ui::ILoadingScreen>();
    auto& scenarios = Get<Ui::ISinglePanelScenarioService>();
    auto& server = Get<BackEnd::INakamaService>();

    for (double time = 0; time < 3600; time += 0.25) {
        const PanelName name = names[std::size_t(chance.Integer(0, 2))];
        switch (chance.Integer(0, 10)) {
        case 0:
            Open(name);
            break;
        case 1:
            Service.HidePanelForce(name);
            break;
        case 2:
            Service.HidePanelWithAnimation(name);
            break;
        case 3:
            loading.FastShow();
            break;
        case 4:
            loading.FastHide();
            break;
        case 5:
            scenarios.OpenPanelWithoutInputCheck(name);
            break;
        case 6:
            Service.HidePanelForce<Ui::BlackScreenPanel>();
            break;
        case 7:
            Line.IsDown = !Line.IsDown;
            server.Requests().GetGlobalTime();
            break;
        default:
            break;
        }
        Run(0.25);
        TapToReconnect();
    }

    MoodyScreen::Fails = MoodyCircle::Fails = [] { return false; };
    Line.IsDown = false;
    loading.FastHide();
    const auto& calls = Get<BackEnd::NakamaPoolRequests>();
    EXPECT_TRUE(Game.Loop().RunUntil([&] { return TapToReconnect(), calls.IsEmpty(); }));
    Run(10);
    for (int round = 0; round < 20 && Service.GetOpenedPanels().size() > 1; ++round) {
        for (const PanelName name : names)
            Service.HidePanelForce(name);
        Run(3);
    }
    for (const auto& panel : Service.GetOpenedPanels())
        if (panel != &screen)
            ADD_FAILURE() << panel->Holder().Name()
                          << " is left; bound: " << (Service.GetPanel(panel->PanelName()) == panel);
    EXPECT_TRUE(screen.Get<CanvasGroup>()->Interactable);
    EXPECT_EQ(ObjectsOnScreen(), 0);
    for (const auto& [key, count] : Get<SlowAssets>().Held)
        if (key.ends_with("BlackScreenPanel"))
            EXPECT_EQ(count, 0) << key;
}

TEST_F(Panels, UnlockTheScreenAlsoWhenTheLockComesLate) {
    Get<SlowAssets>().Delay = [] { return 2.0; };
    Ui::PanelData row{PanelName::InputLockPanel, Global::PanelLocation::Technical, true,
                      Boot::AssetReference("templates/panels/InputLockPanel")};
    const auto added = Get<Ui::IPanelStorage>().Add(row, Game.GetScope(), {});
    Await(added);
    auto& loading = Get<Ui::ILoadingScreen>();
    Await(loading.FastShow());
    Await(loading.FastHide());
    EXPECT_FALSE(Service.IsOpen(PanelName::InputLockPanel));
    Run(5);
    EXPECT_FALSE(Service.IsOpen(PanelName::InputLockPanel));
    EXPECT_EQ(ObjectsOnScreen(), 0);
}

TEST_F(Panels, LeaveTheLockOfAGiveOutWhenTheCloudsGo) {
    Ui::PanelData row{PanelName::InputLockPanel, Global::PanelLocation::Technical, true,
                      Boot::AssetReference("templates/panels/InputLockPanel")};
    const auto added = Get<Ui::IPanelStorage>().Add(row, Game.GetScope(), {});
    Await(added);
    auto& loading = Get<Ui::ILoadingScreen>();
    Await(Open(PanelName::InputLockPanel));
    Await(loading.FastShow());
    Await(loading.FastHide());
    EXPECT_TRUE(Service.IsOpen(PanelName::InputLockPanel));
}

TEST_F(Panels, OneWindowLeadsAndOthersComeOnTop) {
    auto& scenarios = Get<Ui::ISinglePanelScenarioService>();
    Await(Open(PanelName::InputLockPanel)); // some screen behind the windows
    const auto takesInput = [&](PanelName name) {
        return Service.GetPanel(name)->Get<CanvasGroup>()->Interactable;
    };
    const Task<> leading = scenarios.OpenPanel(PanelName::BlackScreenPanel);
    Run(0.5);
    const Task<> above = scenarios.OpenPanel(PanelName::ReconnectionCircle);
    Run(0.5);
    EXPECT_FALSE(takesInput(PanelName::InputLockPanel));
    EXPECT_FALSE(takesInput(PanelName::BlackScreenPanel));
    EXPECT_TRUE(takesInput(PanelName::ReconnectionCircle));

    Service.HidePanelForce(PanelName::ReconnectionCircle);
    Run(0.5);
    EXPECT_TRUE(above.IsFinished());
    EXPECT_TRUE(takesInput(PanelName::BlackScreenPanel));
    EXPECT_FALSE(takesInput(PanelName::InputLockPanel));

    Service.HidePanelForce(PanelName::BlackScreenPanel);
    Run(0.5);
    EXPECT_TRUE(leading.IsFinished());
    EXPECT_TRUE(takesInput(PanelName::InputLockPanel));
}

TEST_F(Panels, OpenOnceThoughTheirButtonIsTappedAsTheyOpen) {
    auto& scenarios = Get<Ui::ISinglePanelScenarioService>();
    const Task<> first = scenarios.OpenPanel(PanelName::BlackScreenPanel);
    const Ref<Ui::PanelBase> panel = Service.GetPanel(PanelName::BlackScreenPanel);
    ASSERT_TRUE(panel);
    scenarios.OpenPanel(PanelName::BlackScreenPanel);
    Run(0.5);
    EXPECT_EQ(Service.GetPanel(PanelName::BlackScreenPanel), panel);
    EXPECT_FALSE(first.IsFinished());
}

TEST_F(Panels, StayLockedBehindAWindowAndAfterItWhenTheyWereMeantToBe) {
    auto& scenarios = Get<Ui::ISinglePanelScenarioService>();
    const Ref<Ui::PanelBase> screen = AddScreenBehind();
    const auto takesInput = [&] { return screen->Get<CanvasGroup>()->Interactable; };
    auto& presenter = Service.GetPanelPresenter(PanelName::EventPanel);
    for (const bool isLockedMeanwhile : {false, true}) {
        presenter.SetInput(isLockedMeanwhile);
        scenarios.OpenPanel(PanelName::BlackScreenPanel);
        Run(0.5);
        if (isLockedMeanwhile)
            presenter.SetInput(false);
        EXPECT_FALSE(takesInput());
        Service.HidePanelForce(PanelName::BlackScreenPanel);
        Run(0.5);
        EXPECT_FALSE(takesInput());
    }
    presenter.SetInput(true);
    EXPECT_TRUE(takesInput());
}

TEST_F(Panels, OpenSoftlyTogetherWithTheDarknessBehindThem) {
    SceneObject& window = TemplateHandle("panels/WindowPanel").Instantiate(Get<Ui::IUIFactory>().UIRoot());
    auto& animations = *window.Get<Ui::PanelAnimationsMonoComponent>();
    const auto alpha = [&] { return window.Get<CanvasGroup>()->Alpha; };
    const auto size = [&] { return window.Find("Window")->GetTransform().LocalScale().x; };
    animations.ForceHide();
    const Task<> showing = animations.Show();
    float lastAlpha = 0, lastSize = size();
    EXPECT_LT(lastSize, 0.9f);
    for (int frame = 0; frame < 5; ++frame) {
        Game.Loop().RunFrame();
        EXPECT_LT(alpha() - lastAlpha, 0.4f);
        EXPECT_LT(size() - lastSize, 0.08f);
        lastAlpha = alpha(), lastSize = size();
    }
    Run(0.25);
    EXPECT_TRUE(showing.IsFinished());
    EXPECT_EQ(alpha(), 1);
    EXPECT_EQ(size(), 1);
}

TEST_F(Panels, BringThePlayerBackWhenTheConnectionIsLost) {
    auto& server = Get<BackEnd::INakamaService>();
    Await(server.Initialize({}));
    Line.IsDown = true;
    const auto payload = server.Requests().GetGlobalTime();
    Run(2);
    ASSERT_TRUE(Service.IsOpen(PanelName::ReconnectionPanel));
    Service.GetPanel(PanelName::ReconnectionPanel)->Holder().Destroy(); // with its scene, for example
    Run(4);
    ASSERT_TRUE(Service.IsOpen(PanelName::ReconnectionPanel));
    const auto panel = Service.GetOpenedPanel<Ui::ReconnectionPanel>();

    panel->ClickButton().Click();
    Run(0.1);
    EXPECT_FALSE(panel->ClickButton().Holder().IsActive());
    EXPECT_EQ(panel->CounterText().GetText(), "00:05");
    Run(5.1);
    EXPECT_TRUE(panel->ClickButton().Holder().IsActive());

    Line.IsDown = false;
    panel->ClickButton().Click();
    Run(1);
    EXPECT_FALSE(Service.IsOpen(PanelName::ReconnectionPanel));
    EXPECT_TRUE(payload.IsFinished());
    EXPECT_FALSE(payload.HasFailed());
}
