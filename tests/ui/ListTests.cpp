#include "ui/UiGame.hpp"

#include "engine/ui/Button.hpp"
#include "engine/ui/LastTap.hpp"
#include "ui/extensions/RendererCollector.hpp"
#include "ui/extensions/TweenExtensions.hpp"
#include "ui/panels/IUIFactory.hpp"
#include "ui/scroll/SimpleScroll.hpp"
#include "ui/scroll/SimpleScrollItem.hpp"
#include "ui/widgets/ScaleOnPress.hpp"
#include "ui/widgets/SnakeLayout.hpp"

using namespace engine;
using testing::ElementsAre;

namespace {

struct Filler {
    int Fills = 0;
};

class Row final : public Ui::SimpleScrollItem<int, Filler> {
public:
    void Initialize(const int& record, Filler& filler) override {
        Shown = record;
        ++filler.Fills;
    }
    int Shown = -1;
};

class Numbers final : public Ui::SimpleScroll<int, Row, Filler> {
public:
    Numbers() { SetRuntimeService(Counter); }
    Filler Counter;
    BOOST_DESCRIBE_CLASS(Numbers, (Ui::SimpleScrollBase), (), (), ())
};

class Lists : public UiGame {
protected:
    // 100 rows of 100 units in a list that is 350 high.
    Numbers& Make() {
        ComponentTypes::Add<Numbers, Row>();
        SetContentFolder(PROJECT_FOLDER "/tests/ui/content");
        Templates::Clear();
        auto& list = TemplateHandle("Numbers").Instantiate<Numbers>(Get<Ui::IUIFactory>().UIRoot());
        std::vector<int> records(100);
        for (int record = 0; record < 100; ++record)
            records[std::size_t(record)] = record;
        list.Initialize(records, 0);
        return list;
    }
    ~Lists() override { Templates::Clear(); }
    static std::vector<int> Shown(const Numbers& list) {
        std::vector<int> shown;
        for (const Row* row : list.Holder().GetAllInChildren<Row>())
            if (row->Holder().IsActive())
                shown.push_back(row->Shown);
        std::ranges::sort(shown);
        return shown;
    }
};

}

TEST_F(Lists, ShowTheRowsInSightWithFewViews) {
    Numbers& list = Make();
    EXPECT_THAT(Shown(list), ElementsAre(0, 1, 2, 3, 4));
    list.ScrollToCell(30, false);
    EXPECT_THAT(Shown(list), ElementsAre(27, 28, 29, 30, 31));
    list.ScrollToCell(99, true);
    Run(1);
    EXPECT_THAT(Shown(list), ElementsAre(95, 96, 97, 98, 99));
    EXPECT_EQ(list.Holder().GetAllInChildren<Row>().size(), 5u);
    EXPECT_LT(list.Counter.Fills, 80);
}

TEST_F(Lists, ShowTheirRowsAlsoWithoutAValidFirstOne) {
    Numbers& list = Make();
    for (const int first : {-1, 3}) {
        list.Initialize({7, 8, 9}, first);
        EXPECT_THAT(Shown(list), ElementsAre(7, 8, 9)) << first;
    }
    EXPECT_THAT(list.Anchors(), ElementsAre(Vector2(0, 0), Vector2(0, -100), Vector2(0, -200)));
    EXPECT_EQ(list.Items().at(1)->Shown, 8);
}

TEST_F(Lists, LeaveTheFingerToTheirButtonsWhileAllRowsFit) {
    Numbers& list = Make();
    EXPECT_TRUE(list.CanBeDragged());
    list.Initialize({7, 8, 9}, 0);
    EXPECT_FALSE(list.CanBeDragged());
}

TEST(SnakeLayout, WindsDownBetweenTwoColumns) {
    const auto layout = Ui::SnakeLayout::CreateLayout({5, {-100, 0}, {200, 150}});
    EXPECT_THAT(layout, ElementsAre(Ui::SnakeLayoutData{0, {-100, 0}}, Ui::SnakeLayoutData{1, {100, 0}},
                                    Ui::SnakeLayoutData{2, {100, -150}}, Ui::SnakeLayoutData{3, {-100, -150}},
                                    Ui::SnakeLayoutData{4, {-100, -300}}));
}

TEST_F(Lists, ShakenThingsComeToRestWhereTheyWere) {
    Transform& transform = Game.GetWorld().Create("Thing", Game.GetWorld().Root()).GetTransform();
    transform.SetPosition({1, 2, 3});
    const CancellationSource source;
    Ui::TweenExtensions::DoShake(transform, source.Token(), 1, 0.5f, 10);
    Run(0.5);
    EXPECT_NE(transform.Position(), Vector3(1, 2, 3));
    source.Cancel();
    EXPECT_EQ(transform.Position(), Vector3(1, 2, 3));
}

TEST_F(Lists, ButtonsGiveWayAgainWhateverCutTheirMovementShort) {
    SceneObject& button = Game.GetWorld().CreateRect("Button", Game.GetWorld().Root());
    auto& scaled = button.AddComponent<Ui::ScaleOnPress>();
    const auto scale = [&] { return button.GetTransform().LocalScale().x; };
    scaled.OnPointerDown({});
    Tweens::KillAll();
    scaled.OnPointerUp({});
    Run(0.2);
    EXPECT_EQ(scale(), 1);
    scaled.OnPointerDown({});
    Run(0.1);
    EXPECT_FLOAT_EQ(scale(), 0.9f);
    button.SetActive(false); // while the finger is still down
    EXPECT_EQ(scale(), 1);
}

TEST_F(Lists, ButtonsStayPressedUntilTheirTapIsFollowedOrReplaced) {
    auto& button = TemplateHandle("ui/IconButton").Instantiate<Button>(Get<Ui::IUIFactory>().UIRoot());
    auto& scaled = *button.Get<Ui::ScaleOnPress>();
    bool isFree = false;
    const Subscription clicks = button.Clicked.Subscribe(
        [&isFree] { LastTap::Current().Wait([&isFree] { return isFree; }, LastTap::AsLongAsItTakes); });
    const auto isPressed = [&] {
        const bool isSmall = button.GetTransform().LocalScale().x < 1;
        EXPECT_EQ(button.Get<Image>()->GetColor() != Color(), isSmall);
        return isSmall;
    };
    for (const auto& end :
         std::vector<std::function<void()>>{[&] { isFree = true; }, [] { LastTap::Current().Replace(); }}) {
        isFree = false;
        button.OnPointerDown({});
        scaled.OnPointerDown({});
        Run(0.1);
        button.OnPointerUp({});
        scaled.OnPointerUp({});
        button.OnPointerClick({});
        Run(2);
        EXPECT_TRUE(isPressed());
        end();
        Run(0.2);
        EXPECT_FALSE(isPressed());
    }
}
