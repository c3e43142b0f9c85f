#include "engine/layout/GridLayout.hpp"
#include "engine/scene/World.hpp"

#include <gmock/gmock.h>

using namespace engine;
using testing::ElementsAre;

namespace {

class Layout : public testing::Test {
protected:
    FrameLoop Loop;
    Share<World> TheWorld = Make<World>(Loop);
    SceneObject& Group = TheWorld->CreateRect("Group", TheWorld->Root());

    void SetUp() override { Group.Rect()->SetSizeDelta({400, 400}); }
    SceneObject& AddChild(Vector2 size = {50, 50}) {
        SceneObject& child = TheWorld->CreateRect("Child", Group);
        child.Rect()->SetSizeDelta(size);
        return child;
    }
    // The centres of the children, from the group's upper left corner.
    std::vector<std::pair<int, int>> Places() {
        std::vector<std::pair<int, int>> places;
        for (const auto& child : Group.Children()) {
            const Vector3 position = child->GetTransform().LocalPosition();
            places.emplace_back(std::lround(position.x + 200), std::lround(200 - position.y));
        }
        return places;
    }
};

TEST_F(Layout, CentresTheLastLineOfAGridOnItsOwn) {
    auto& grid = Group.AddComponent<GridLayout>();
    grid.CellSize = {100, 100};
    grid.Spacing = {10, 10};
    grid.Constraint = GridConstraint::FixedColumnCount;
    grid.ConstraintCount = 3;
    grid.ChildAlignment = Alignment::UpperCenter;
    for (int child = 0; child < 5; ++child)
        AddChild();
    grid.Rebuild();
    using Place = std::pair<int, int>;
    EXPECT_THAT(Places(),
                ElementsAre(Place{90, 50}, Place{200, 50}, Place{310, 50}, Place{145, 160}, Place{255, 160}));
    EXPECT_EQ(grid.PreferredSize(), (Vector2{320, 210}));
}

TEST_F(Layout, FollowsItsChildrenFromFrameToFrame) {
    auto& column = Group.AddComponent<ColumnLayout>();
    column.Spacing = 10;
    column.Padding = {0, 20, 0, 0};
    column.ChildAlignment = Alignment::UpperCenter;
    AddChild({50, 100});
    SceneObject& middle = AddChild({50, 40});
    AddChild({50, 100});
    Loop.RunFrame();
    Loop.RunFrame();
    using Place = std::pair<int, int>;
    EXPECT_THAT(Places(), ElementsAre(Place{200, 70}, Place{200, 150}, Place{200, 230}));
    middle.SetActive(false);
    Loop.RunFrame();
    EXPECT_EQ(Places()[2], (Place{200, 180}));
}

TEST_F(Layout, GivesTheRoomLeftOverToFlexibleChildren) {
    auto& row = Group.AddComponent<RowLayout>();
    row.StretchesAcross = true;
    AddChild({100, 10});
    AddChild({100, 10}).AddComponent<LayoutElement>().Flexible = {1, 0};
    row.Rebuild();
    EXPECT_EQ(Group.Children()[1]->Rect()->Size(), (Vector2{300, 400}));
}

TEST_F(Layout, FitsAGroupToItsContent) {
    Group.AddComponent<RowLayout>().Spacing = 5;
    Group.AddComponent<FitToContent>();
    AddChild({100, 30});
    AddChild({20, 60});
    LayoutGroup::RebuildBelow(Group);
    EXPECT_EQ(Group.Rect()->Size(), (Vector2{125, 60}));
}

}
