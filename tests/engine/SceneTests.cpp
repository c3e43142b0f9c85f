#include "engine/scene/World.hpp"
#include "engine/tasks/Together.hpp"

#include <gmock/gmock.h>

using namespace engine;
using testing::ElementsAre;

namespace {

class Scene : public testing::Test {
protected:
    FrameLoop Loop;
    Share<World> TheWorld = Make<World>(Loop);
    SceneObject& Root = TheWorld->Root();
};

std::vector<std::string> steps;

class Recorder final : public Component {
public:
    void OnCreated() override { steps.push_back("created"); }
    void OnEnabled() override { steps.push_back("enabled"); }
    void OnStarted() override { steps.push_back("started"); }
    void OnUpdate() override { steps.push_back("update"); }
    void OnDisabled() override { steps.push_back("disabled"); }
    void OnDestroyed() override { steps.push_back("destroyed"); }
    Task<> Wait() {
        co_await Seconds(10, DestroyToken());
        steps.push_back("never");
    }
};

TEST_F(Scene, CallsTheHooksOfAComponentInTheirOrder) {
    steps.clear();
    SceneObject& object = TheWorld->Create("Object", Root);
    object.SetActive(false);
    auto& recorder = object.AddComponent<Recorder>();
    Loop.RunFrame();
    EXPECT_THAT(steps, ElementsAre("created"));
    object.SetActive(true);
    Loop.RunFrame();
    recorder.SetEnabled(false);
    Loop.RunFrame();
    recorder.SetEnabled(true);
    EXPECT_THAT(steps, ElementsAre("created", "enabled", "started", "update", "disabled", "enabled"));
}

// Switches its own object from inside a hook.
class Switch final : public Component {
public:
    void OnEnabled() override {
        if (IsOneWay)
            Holder().SetActive(false);
    }
    void OnDestroyed() override {
        Holder().SetActive(false);
        Holder().SetActive(true);
    }
    bool IsOneWay = false;
};

TEST_F(Scene, RunsNothingOnAnObjectThatAHookHasSwitchedOff) {
    steps.clear();
    SceneObject& object = TheWorld->Create("Object", Root);
    object.SetActive(false);
    object.AddComponent<Switch>().IsOneWay = true;
    object.AddComponent<Recorder>();
    object.SetActive(true);
    Loop.RunFrame();
    EXPECT_THAT(steps, ElementsAre("created"));
}

TEST_F(Scene, WakesNothingThatHasSaidGoodbye) {
    steps.clear();
    SceneObject& object = TheWorld->Create("Object", Root);
    object.AddComponent<Recorder>();
    object.AddComponent<Switch>();
    object.Destroy();
    Loop.RunFrame();
    Loop.RunFrame();
    EXPECT_THAT(steps, ElementsAre("created", "enabled", "started", "update", "disabled", "destroyed"));
}

TEST_F(Scene, DestroysAtTheEndOfTheFrameAndCancelsWhatWaits) {
    steps.clear();
    SceneObject& parent = TheWorld->Create("Parent", Root);
    SceneObject& object = TheWorld->Create("Object", parent);
    const Ref<Recorder> recorder = object.AddComponent<Recorder>();
    const Ref<SceneObject> ref = object;
    const Task<> waiting = recorder->Wait();
    parent.Destroy();
    EXPECT_TRUE(ref && recorder);
    EXPECT_EQ(Root.Children().size(), 1u);
    Loop.RunFrame();
    EXPECT_FALSE(ref || recorder);
    EXPECT_TRUE(Root.Children().empty());
    Loop.RunFrame();
    EXPECT_TRUE(waiting.IsCancelled());
    EXPECT_THROW(ref->SetActive(true), GoneError);
    EXPECT_EQ(steps.back(), "destroyed");
}

TEST_F(Scene, LosesWhatAScopeHasMadeWhenThatCloses) {
    steps.clear();
    OpenScope booster = Scope::OpenRoot("Booster");
    SceneObject& panel = TheWorld->Create("Panel", Root);
    SceneObject& elsewhere = TheWorld->Create("Elsewhere", Root);
    const Ref<SceneObject> view = TheWorld->Create("View", panel, &*booster);
    view->AddComponent<Recorder>();
    SceneObject& part = TheWorld->Create("Part", *view);
    part.SetParent(elsewhere);
    const Share<SceneObject> kept(view.Get());
    booster.Close();
    EXPECT_TRUE(panel.Children().empty());
    EXPECT_TRUE(elsewhere.Children().empty()) << "also what was hung elsewhere meanwhile";
    EXPECT_FALSE(view);
    EXPECT_THAT(steps, ElementsAre("created", "enabled", "disabled", "destroyed"));
    EXPECT_THROW(kept->SetParent(panel), GoneError);
    EXPECT_THROW(TheWorld->Create("Part", *kept), GoneError);
}

TEST_F(Scene, KeepsOrChangesTheWorldPlaceUnderANewParent) {
    SceneObject& a = TheWorld->Create("A", Root);
    a.GetTransform().SetLocalPosition({10, 0, 0});
    a.GetTransform().SetLocalScale({2, 2, 2});
    a.GetTransform().SetLocalAngles({0, 0, 90});
    SceneObject& child = TheWorld->Create("Child", Root);
    child.GetTransform().SetLocalPosition({1, 2, 3});
    child.SetParent(a);
    EXPECT_NEAR(child.GetTransform().Position().y, 2, 1e-5);
    EXPECT_NEAR(child.GetTransform().LocalScale().x, 0.5, 1e-5);
    child.SetParent(Root, Placement::KeepLocal);
    EXPECT_NEAR(child.GetTransform().LocalScale().x, 0.5, 1e-5);
    EXPECT_THROW(a.SetParent(a), std::logic_error);
}

TEST_F(Scene, RectanglesFollowTheirAnchors) {
    SceneObject& parent = TheWorld->CreateRect("Parent", Root);
    parent.Rect()->SetSizeDelta({400, 200});
    SceneObject& child = TheWorld->CreateRect("Child", parent);
    RectTransform& rect = *child.Rect();
    rect.SetAnchors({0, 0}, {1, 1});
    rect.SetOffsetMin({10, 20});
    rect.SetOffsetMax({-30, -40});
    EXPECT_EQ(rect.Size(), (Vector2{360, 140}));
    EXPECT_EQ(rect.Position(), Vector3(-10, -10, 0));
    parent.Rect()->SetSizeDelta({800, 200});
    EXPECT_EQ(rect.Size(), (Vector2{760, 140}));
    rect.SetAnchors({1, 0}, {1, 0});
    rect.SetPivot({1, 0});
    rect.SetSizeDelta({50, 50});
    rect.SetAnchoredPosition({-5, 5});
    EXPECT_EQ(rect.Position(), Vector3(395, -95, 0));
    rect.SetLocalPosition({0, 0, 7});
    EXPECT_EQ(rect.Position(), Vector3(0, 0, 7));
    EXPECT_EQ(rect.AnchoredPosition(), (Vector2{-400, 100}));
}

TEST(Rotation, GivesBackItsAnglesAndTurnsDirections) {
    for (const Vector3 angles : {Vector3(0, 0, 270), Vector3(30, 0, 0), Vector3(20, 200, 300)}) {
        const Vector3 back = Rotation::FromAngles(angles).Angles();
        EXPECT_NEAR((back - angles).Length(), 0, 0.01) << back.x << " " << back.y << " " << back.z;
    }
    const Vector3 up = Rotation::AroundZ(90) * Vector3(1, 0, 0);
    EXPECT_NEAR(up.y, 1, 1e-6);
    const Vector3 turned = Rotation::Between({1, 0, 0}, {0, 0, 1}) * Vector3(1, 0, 0);
    EXPECT_NEAR(turned.z, 1, 1e-6);
    const Matrix4 placed = Matrix4::Placed({1, 2, 3}, Rotation::FromAngles({10, 20, 30}), {2, 3, 4});
    const Vector3 point = placed.Inverse().Point(placed.Point({5, 6, 7}));
    EXPECT_NEAR((point - Vector3(5, 6, 7)).Length(), 0, 1e-4);
}

}
