#include "engine/ui/TapArea.hpp"
#include "ui/UiGame.hpp"

#include "engine/ui/Input.hpp"
#include "ui/components/DownscaleAnimationMonoComponent.hpp"
#include "ui/extensions/UIExtensions.hpp"
#include "ui/panels/IUIFactory.hpp"
#include "ui/widgets/MilestoneBar.hpp"
#include "ui/widgets/ShowName.hpp"

using namespace engine;
using testing::ElementsAre;

namespace {

class Components : public UiGame {
protected:
    Components() {
        SetContentFolder(PROJECT_FOLDER "/tests/ui/content");
        Templates::Clear();
    }
    ~Components() override { Templates::Clear(); }

    std::vector<std::string> HitsAt(Vector2 screen) {
        auto& input = Get<Input>();
        input.Move(screen);
        std::vector<std::string> names;
        for (const SceneObject* hit : Ui::UIExtensions::GetEventSystemRaycastResults(input))
            names.push_back(hit->Name());
        return names;
    }
};

}

TEST_F(Components, ThePointerMeetsAllThatLiesUnderIt) {
    SceneObject& root = Get<Ui::IUIFactory>().UIRoot();
    TemplateHandle("Pile").Instantiate(root);
    auto& inWorld = Get<World>().Create("Behind", Get<World>().Root()).AddComponent<TapArea>();
    inWorld.Size = {1000, 1000};
    const Vector2 middle = Get<Boot::ICameraService>().MainCamera()->ScreenSize() / 2;
    EXPECT_THAT(HitsAt(middle), ElementsAre("Upper", "Pile", "Behind"));
    EXPECT_TRUE(Ui::UIExtensions::IsPointerOverUIElement(Get<Input>()));
    EXPECT_THAT(HitsAt({5, 5}), ElementsAre("Behind"));
    EXPECT_FALSE(Ui::UIExtensions::IsPointerOverUIElement(Get<Input>()));
}

TEST_F(Components, AChestThatShrinksAwayLosesItsSparkleFirst) {
    auto& shrinking = TemplateHandle("Chest").Instantiate<Ui::DownscaleAnimationMonoComponent>(
        Get<Ui::IUIFactory>().UIRoot());
    const Transform& stars = shrinking.Holder().Child("Stars")->GetTransform();
    const Task<> shrunk = shrinking.PlayAnimation(0.5f);
    Run(0.45);
    EXPECT_EQ(stars.LocalScale().x, 1);
    Run(0.15);
    EXPECT_EQ(stars.LocalScale().x, 0);
    EXPECT_GT(shrinking.GetTransform().LocalScale().x, 0);
    Await(shrunk);
    EXPECT_EQ(shrinking.GetTransform().LocalScale().x, 0);
}

using Names = UiGame;

TEST_F(Names, EndInDotsWhereTheirPlaceEnds) {
    SceneObject& root = Get<Ui::IUIFactory>().UIRoot();
    auto& text = Get<World>().CreateRect("Name", root).AddComponent<Text>();
    text.GetRect().SetSize({300, 60});
    text.SetFontSize(50);
    text.SetMinimumSize(40);
    const std::vector<std::pair<std::string, std::string>> cases{{"iiiiiiiiiiiiiii", "iiiiiiiiiiiiiii"},
                                                                 {"Charlotte", "Charlotte"},
                                                                 {"WWWWWWWWWWWWWWW", "WWWWWWW..."}};
    for (const auto& [name, shown] : cases) {
        Ui::ShowName(text, name, 15);
        EXPECT_EQ(text.GetText(), shown);
    }
}

TEST(MilestoneBar, EndsAtTheMarkerOfWhatTheValueHasReached) {
    Ui::MilestoneBar bar;
    bar.SetMilestones({{5, 90, 110}, {10, 290, 310}, {28, 390, 410}});
    const std::vector<std::pair<int, float>> cases{{0, 0},    {2, 36},   {5, 90},  {7, 182},
                                                   {10, 290}, {28, 390}, {99, 390}};
    for (const auto& [value, width] : cases)
        EXPECT_FLOAT_EQ(bar.WidthFor(value), width) << value;
}
