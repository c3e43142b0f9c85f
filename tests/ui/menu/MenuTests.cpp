#include "MenuGame.hpp"
#include "boot/analytics/AnalyticService.hpp"
#include "engine/config/Config.hpp"
#include "engine/reflection/Json.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/collections/ICollectableGameContentEntity.hpp"
#include "features/shop/IShopDataService.hpp"
#include "features/shop/panel/ShopPanelInstaller.hpp"
#include "foundation/names/OwnNames.hpp"
#include "support/BuiltFromText.hpp"
#include "ui/menu/GameContentButtonsSortingMonoComponent.hpp"
#include "ui/menu/MenuPanelButtonsConfig.hpp"
#include "ui/menu/MenuPanelPresenter.hpp"
#include "ui/panels/IUIFactory.hpp"

#include <ranges>

using namespace engine;
namespace Collections = Features::Collections;
namespace GlobalEvents = Features::GlobalEvents;
namespace Progression = Features::Progression;
using Boot::GlobalState;
using Global::PanelName;
using testing::ElementsAre;
using Ui::MenuPanelPresenter;
using enum Ui::MenuPanelButtonType;

namespace {

class Switches final : public Object,
                       public Progression::IKingdomAdvancementContentOpener,
                       public Balance::IGameConfigProvider {
public:
    bool IsContentOpened(Progression::KingdomAdvancementCardType) const override { return HasDailyTasks; }
    const Balance::GameConfig& GameConfig() const override { return _config; }
    const Balance::GameConfigData& GameConfigData() const override { return _data; }
    void Construct(Balance::GameConfigData data) override { _data = data; }

    bool HasDailyTasks = false;

private:
    Balance::GameConfig _config;
    Balance::GameConfigData _data;
};

class Collection final : public Object, public Collections::ICollectableGameContentEntity {
public:
    Scope& Container() override { throw std::logic_error("the menu needs no services of the collection"); }
    bool CanOpenCollectable() const override { return CanOpen; }

    bool CanOpen = false;
};

class Events final : public Object, public GlobalEvents::IGlobalEventsGameContentService {
public:
    Task<> DeactivateAll() override { return {}; }
    Task<> Deactivate(IsWanted) override { return {}; }
    Task<> Deactivate(Ref<GlobalEvents::GameContentEntity>) override { return {}; }
    Task<> Activate(GlobalEvents::EventCalendarData) override { return {}; }
    bool IsTaken(GlobalEvents::ContentType) const override { return false; }
    bool IsComing(GlobalEvents::ContentType) const override { return false; }
    std::vector<Ref<Object>> LiveEntities() const override { return {Running.Get()}; }
    Task<> SetupEventsToActivate(std::vector<GlobalEvents::EventCalendarData>) override { return {}; }
    Task<> AddGameContentEntity(GlobalEvents::EventCalendarData) override { return {}; }

    Share<Collection> Running = Make<Collection>();
};

class Modes final : public Object, public Boot::IGameStateMachine {
public:
    Task<> EnterState(GlobalState state) override {
        Entered.push_back(NameOf(state));
        return {};
    }
    std::optional<GlobalState> CurrentState() const override { return {}; }

    std::vector<std::string> Entered;
};

class EmptyShop final : public Object, public Features::Shop::IShopDataService {
public:
    const Features::Shop::ShopProductsData* GetProduct(const std::string&) const override { return nullptr; }
    const std::vector<Features::Shop::ShopOffersData>& GetOffers() const override { return _offers; }
    const OrderedMap<std::string, std::vector<Features::Shop::ShopSectionsData>>&
    GetSections() const override {
        return _sections;
    }
    const std::vector<Features::Shop::ShopProductsData>& GetAllProducts() const override { return _products; }
    std::string PictureOf(const std::string& address) const override { return address; }
    std::string GetPrice(const std::string&) const override { return {}; }

private:
    std::vector<Features::Shop::ShopOffersData> _offers;
    OrderedMap<std::string, std::vector<Features::Shop::ShopSectionsData>> _sections;
    std::vector<Features::Shop::ShopProductsData> _products;
};

class Menu : public MenuGame {
protected:
    static void SetUpTestSuite() { Features::Shop::AddShopPanels(); }
    Menu() {
        Scope& scope = Game.GetScope();
        scope.Bind<Switches, Progression::IKingdomAdvancementContentOpener, Balance::IGameConfigProvider>();
        scope.Bind<Events, GlobalEvents::IGlobalEventsGameContentService>();
        scope.Bind<Modes, Boot::IGameStateMachine>();
        scope.Bind<EmptyShop, Features::Shop::IShopDataService>();
        scope.Bind<Boot::AnalyticService, Boot::IAnalyticService>();
        const TemplateHandle button("panels/MenuPanelButton");
        Config<Ui::MenuPanelButtonsConfig>::Replace(
            {{{Shop, button}, {Build, button}, {Map, button}, {Settings, button}}});
        Await(Buttons.Warmup({}));
    }
    ~Menu() override { ConfigFile::Clear(); }
    void OpenShop() { Get<Switches>().Construct({.ShopEnable = true}); }
    // As a feature does it.
    void AddButton(Ui::MenuPanelButtonType type) {
        Added += Buttons.Add(type, TemplateHandle("panels/MenuPanelButton"), Game.GetScope());
    }
    // From the top to the bottom.
    std::vector<Ui::MenuPanelButtonType> ShownButtons() {
        const auto presenter = Open<MenuPanelPresenter>(PanelName::MenuPanel);
        std::map<float, Ui::MenuPanelButtonType> shown;
        for (const auto type : Buttons.GetAvailableButtons())
            try {
                shown[-presenter->GetButton(type).GetTransform().Position().y] = type;
            } catch (const std::out_of_range&) {
            }
        const auto types = std::views::values(shown);
        return {types.begin(), types.end()};
    }

    Subscriptions Added;
    Ui::IMenuPanelService& Buttons = Get<Ui::IMenuPanelService>();
};

}

TEST_F(Menu, ShowsWhatThePlayerCanReachInOneOrder) {
    EXPECT_THAT(ShownButtons(), ElementsAre(Build, Map, Settings));
    for (const auto type : {Statistic, Collectable, BotsNews, DailyRewardsCalendar})
        AddButton(type);
    EXPECT_THAT(ShownButtons(), ElementsAre(BotsNews, Build, Map, Statistic, Settings));
    OpenShop();
    Get<Switches>().HasDailyTasks = Get<Events>().Running->CanOpen = true;
    EXPECT_THAT(ShownButtons(), ElementsAre(Shop, DailyRewardsCalendar, Collectable, BotsNews, Build, Map,
                                            Statistic, Settings));
    const auto gifts = Foundation::AddOwnName<Ui::MenuPanelButtonType>("Gifts");
    AddButton(gifts);
    EXPECT_EQ(ShownButtons().back(), gifts) << "a feature's own kind needs nobody's list";
    EXPECT_THROW(AddButton(Collectable), std::invalid_argument);
    Added.Clear();
    EXPECT_THAT(ShownButtons(), ElementsAre(Shop, Build, Map, Settings)) << "buttons go with their bringers";
}

TEST_F(Menu, LeadsToEachPlaceOnce) {
    OpenShop();
    std::vector<std::string> events;
    const Subscription opened =
        Panels.PanelOpened().Subscribe([&](PanelName name) { events.push_back("opened " + NameOf(name)); });
    const Subscription closed =
        Panels.PanelClosed().Subscribe([&](PanelName name) { events.push_back("closed " + NameOf(name)); });
    const auto eventsOf = [&](Ui::MenuPanelButtonType type) {
        const Ref<Button> button = &Open<MenuPanelPresenter>(PanelName::MenuPanel)->GetButton(type);
        events.clear();
        button->Click();
        button->Click();
        Run(2);
        return events;
    };
    EXPECT_THAT(eventsOf(Settings), ElementsAre("closed MenuPanel", "opened SettingsPanel"));
    EXPECT_THAT(eventsOf(Shop), ElementsAre("opened ShopPanel", "closed MenuPanel"));
    EXPECT_THAT(eventsOf(Build), ElementsAre("closed MenuPanel"));
    EXPECT_THAT(eventsOf(Map), ElementsAre("opened InputLockPanel", "closed MenuPanel"));
    EXPECT_THAT(Get<Modes>().Entered, ElementsAre("LoadBuildMetaState", "LoadObserveMetaState"));
}

TEST_F(Menu, CoversTheScreenBeforeTheMapIsLoaded) {
    Open<MenuPanelPresenter>(PanelName::MenuPanel)->GetButton(Map).Click();
    Run(0.1);
    EXPECT_THAT(Get<Modes>().Entered, ElementsAre());
    Run(2);
    EXPECT_EQ(Get<Modes>().Entered.size(), 1u);
}

TEST_F(Menu, SlidesInAndOut) {
    const Ref<Ui::MenuPanel> panel = Open<MenuPanelPresenter>(PanelName::MenuPanel)->Panel();
    const RectTransform& drawer = *panel->Holder().Child("Drawer")->Rect();
    const CanvasGroup& shade = *panel->Holder().Child("Shade")->Get<CanvasGroup>();
    EXPECT_EQ(drawer.AnchoredPosition().x, 15);
    EXPECT_EQ(shade.Alpha, 1);
    Panels.HidePanelWithAnimation(PanelName::MenuPanel);
    Run(0.15);
    EXPECT_GT(drawer.AnchoredPosition().x, 500);
    EXPECT_LT(shade.Alpha, 0.8f);
    Run(0.2);
    EXPECT_FALSE(panel);
}

TEST_F(Menu, OffersTheProfileOnceItCanBeChanged) {
    const auto canBeTapped = [this] {
        return Open<MenuPanelPresenter>(PanelName::MenuPanel)->Panel()->ProfileChangeButton->CanBeTapped();
    };
    auto& storage = Get<Ui::IPanelStorage>();
    if (storage.Exist(PanelName::PlayerProfileChangerPanel))
        storage.Remove(PanelName::PlayerProfileChangerPanel);
    EXPECT_FALSE(canBeTapped());
    const auto added = storage.Add(
        {PanelName::PlayerProfileChangerPanel, Global::PanelLocation::PopUp, true, {}}, Game.GetScope(), {});
    Await(added);
    EXPECT_TRUE(canBeTapped());
}

TEST_F(Menu, LeadsFromTheMoneyToTheCoinsOnSale) {
    SceneObject& root = Get<Ui::IUIFactory>().UIRoot();
    auto& button = *BuiltFromText(R"({ "Rect": { }, "Components": { "Button": { },
                                       "ShopMoneyPanelScenarioMonoComponent": { "PanelName": "ShopPanel" } } })",
                                  root, Game.GetScope())
                        .Get<Button>();
    Run(0.1);
    button.Click();
    Run(1);
    EXPECT_FALSE(Panels.IsOpen(PanelName::ShopPanel));
    OpenShop();
    button.Click();
    Run(1);
    EXPECT_TRUE(Panels.IsOpen(PanelName::ShopPanel));
}

TEST_F(Menu, KeepsTheButtonsOfEventsInOrder) {
    using enum GlobalEvents::ContentType;
    World& world = Game.GetWorld();
    SceneObject& screen = BuiltFromText(R"({ "Components": { "GameContentButtonsSortingMonoComponent":
                                             { "ButtonsSortingOrder": ["Bar", "Plinko", "Battler"] } } })",
                                        world.Root(), Game.GetScope());
    auto& sorting = *screen.Get<Ui::GameContentButtonsSortingMonoComponent>();
    SceneObject& plinko = world.Create("Plinko", screen);
    SceneObject& bar = world.Create("Bar", screen);
    sorting.AddButton(Plinko, plinko);
    sorting.AddButton(Bar, bar);
    EXPECT_EQ(sorting.GetButtonIndexByType(Bar), 0);
    EXPECT_EQ(sorting.GetButtonIndexByType(Plinko), 1);
    EXPECT_EQ(sorting.GetButtonIndexByType(Battler), -1);

    // The event has ended, and its next run brings a new button.
    bar.Destroy();
    Run(0.1);
    EXPECT_EQ(sorting.GetButtonIndexByType(Bar), -1);
    EXPECT_EQ(sorting.GetButtonsCount(), 1);
    sorting.AddButton(Bar, world.Create("Bar", screen));
    EXPECT_EQ(sorting.GetButtonIndexByType(Bar), 0);
    EXPECT_EQ(sorting.GetButtonsCount(), 2);
}
