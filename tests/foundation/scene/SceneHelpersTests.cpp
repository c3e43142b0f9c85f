#include "support/LogCapture.hpp"

#include "engine/storage/Files.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "foundation/scene/Actor.hpp"
#include "foundation/scene/DontDestroyMonoComponent.hpp"
#include "foundation/scene/ObjectPool.hpp"
#include "foundation/scene/TransformExtensions.hpp"

#include <gmock/gmock.h>

using namespace engine;
using Foundation::Actor;
using Foundation::TransformExtensions;

namespace {

class Leaf final : public Component {};

class Coin final : public Component, public Foundation::IPoolable<Coin> {
public:
    void SetPool(Foundation::IObjectPool<Coin>&) override {}
    void OnTake() override { ++Taken; }
    void Release() override { ++Released; }
    int Taken = 0, Released = 0;
};

struct Clock final : Object {
    int Ticks = 0;
};

class Ticking final : public Component {
public:
    void OnUpdate() override { ++_clock->Ticks; }
    int Ticks() const { return _clock->Ticks; }

private:
    Inject<Clock> _clock;
};

class SceneHelpers : public testing::Test {
protected:
    SceneHelpers() {
        SetContentFolder(PROJECT_FOLDER "/tests/foundation/scene/content");
        ComponentTypes::Add<Coin>();
    }
    FrameLoop Loop;
    Share<World> TheWorld = Make<World>(Loop);
    SceneObject& Root = TheWorld->Root();
};

}

TEST_F(SceneHelpers, AnActorRemembersItsParts) {
    SceneObject& object = TheWorld->Create("Panel", Root);
    auto& actor = object.AddComponent<Actor>();
    SceneObject& hidden = TheWorld->Create("Hidden", object);
    auto& leaf = hidden.AddComponent<Leaf>();
    hidden.SetActive(false);
    EXPECT_EQ(actor.ResolveMonoComponent<Leaf>(), &leaf);

    actor.RemoveMonoComponent<Leaf>();
    Loop.RunFrame();
    EXPECT_FALSE(actor.ResolveMonoComponent<Leaf>());
    actor.RemoveMonoComponent<Leaf>();
    EXPECT_TRUE(actor.ResolveMonoComponent<Leaf>() == nullptr);
    Leaf& second = actor.AddMonoComponent<Leaf>();
    EXPECT_EQ(actor.ResolveMonoComponent<Leaf>(), &second);
}

TEST_F(SceneHelpers, APoolGrowsAndForgetsWhatWasDestroyed) {
    Foundation::ObjectPool<Coin> pool(TemplateHandle("Coin"), 3);
    pool.InitRoot(Root);
    pool.WarmUp();
    EXPECT_EQ(pool.Capacity(), 3u);
    EXPECT_NE(Root.Child("Coin_Pool_From_Coin"), nullptr);

    std::vector<Ref<Coin>> coins;
    for (int count = 0; count < 4; ++count)
        coins.emplace_back(pool.Get());
    EXPECT_EQ(pool.Capacity(), 4u);
    pool.Release(*coins[0]);
    pool.Release(*coins[0]);
    EXPECT_EQ(coins[0]->Released, 1);

    coins[1]->Holder().Destroy();
    Loop.RunFrame();
    EXPECT_EQ(pool.Capacity(), 3u);
    pool.ReleaseAllElements();
    for (int count = 0; count < 5; ++count)
        EXPECT_TRUE(pool.Get().Holder().IsActive());
}

TEST_F(SceneHelpers, ChildrenGoAtTheEndOfTheFrame) {
    for (const char* name : {"A", "B"})
        TheWorld->Create(name, Root);
    TransformExtensions::Clear(Root);
    EXPECT_EQ(Root.Children().size(), 2u);
    Loop.RunFrame();
    EXPECT_TRUE(Root.Children().empty());
}

TEST_F(SceneHelpers, AScaleCanBeSetInTheWorld) {
    SceneObject& parent = TheWorld->Create("Parent", Root);
    parent.GetTransform().SetLocalScale({2, 2, 2});
    Transform& child = TheWorld->Create("Child", parent).GetTransform();
    child.SetLocalScale({3, 3, 3});
    TransformExtensions::SetLossyScale(child, {}, 1);
    EXPECT_EQ(child.LocalScale(), Vector3(3, 0.5f, 3));
}

TEST_F(SceneHelpers, AnObjectThatIsNotToBeDestroyedOutlivesItsScene) {
    OpenScope services = Scope::OpenRoot("Scene");
    services->Bind<Clock>();
    SceneObject& scene = TheWorld->Create("Scene", Root, &*services);
    SceneObject& object = TheWorld->Create("Music", scene);
    object.AddComponent<Foundation::DontDestroyMonoComponent>();
    const Ref<Ticking> kept = TheWorld->Create("Player", object).AddComponent<Ticking>();
    Loop.RunFrame();
    scene.Destroy();
    services.Close();
    Loop.RunFrame();
    Loop.RunFrame();
    ASSERT_TRUE(kept);
    EXPECT_EQ(kept->Ticks(), 3);
    TheWorld->Create("Later", object);
    EXPECT_TRUE(Ref<SceneObject>(object.Child("Later")));
}
