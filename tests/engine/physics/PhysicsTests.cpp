#include "engine/physics/PhysicsWorld.hpp"
#include "engine/scene/World.hpp"

#include <gmock/gmock.h>

using namespace engine;

namespace {

class PhysicsTests : public testing::Test {
protected:
    // A shelf, a peg below its edge and an area that notices what falls into it.
    PhysicsTests() {
        Board.GetTransform().SetLocalScale({2, 2, 1}); // what stands on the board keeps its own measures
        auto& shelf = Add("Shelf", {0, -1});
        shelf.Corners = {{-1, -0.1f}, {1, -0.1f}, {1, 0.1f}, {-1, 0.1f}};
        Add("Peg", {1.2f, -3}).Radius = 0.2f;
        auto& floor = Add("Floor", {0, -6});
        floor.Corners = {{-9, -1}, {9, -1}, {9, 1}, {-9, 1}};
        floor.IsTrigger = true;
    }
    Collider& Add(const char* name, Vector2 place) {
        SceneObject& object = TheWorld->Create(name, Board);
        object.GetTransform().SetLocalPosition(Vector3(place));
        return object.AddComponent<Collider>();
    }
    PhysicsBody& Drop(Vector2 place, Vector2 push = {}) {
        SceneObject& object = TheWorld->Create("Ball", Board);
        object.GetTransform().SetLocalPosition(Vector3(place));
        auto& ball = object.AddComponent<PhysicsBody>();
        ball.Launch({.Radius = 0.3f, .Bounciness = 0.5f});
        ball.Push(push);
        return ball;
    }

    FrameLoop Loop;
    Share<World> TheWorld = Make<World>(Loop);
    SceneObject& Board = TheWorld->Create("Board", TheWorld->Root());
    PhysicsWorld& Physics = Board.AddComponent<PhysicsWorld>();
};

TEST_F(PhysicsTests, TellsEachTouchAfterItsStepWhenTheBodyMayBeChanged) {
    std::string touched;
    PhysicsBody& ball = Drop({0.5f, 0.5f}, {1, 0});
    const Subscription hits = ball.Collided.Subscribe([&](Collider& other) {
        if (touched.empty())
            EXPECT_GT(ball.Velocity().y, 0) << "it has bounced already";
        touched += other.Holder().Name() + " ";
        ball.SetVelocity({3, 0}); // off the shelf
    });
    const Subscription landing = ball.Entered.Subscribe([&](Collider& other) {
        touched += other.Holder().Name();
        ball.SetEnabled(false);
    });
    Loop.Run(5);
    EXPECT_EQ(touched, "Shelf Floor");
    EXPECT_FALSE(ball.IsFalling());
}

TEST_F(PhysicsTests, GivesTheSameFallWhateverTheFramesAre) {
    const auto fall = [this](double frame) {
        PhysicsBody& ball = Drop({0.9f, 1}, {0.2f, 0});
        std::vector<float> places;
        const Subscription steps = Physics.Stepped.Subscribe([&] {
            if (places.size() < 240)
                places.push_back(ball.GetTransform().LocalPosition().x);
        });
        while (places.size() < 240)
            Loop.RunFrame(frame);
        ball.Holder().Destroy();
        Loop.RunFrame();
        return places;
    };
    const auto smooth = fall(1.0 / 60);
    EXPECT_GT(smooth.back(), 1.2f) << "it rolls over the edge and bounces off the peg";
    EXPECT_EQ(fall(1.0 / 13), smooth);
}

TEST_F(PhysicsTests, KeepsABodyInsideAHollowLine) {
    auto& frame = Add("Frame", {0, 0});
    frame.Corners = {{-2, -3}, {2, -3}, {2, 3}, {-2, 3}};
    frame.IsHollow = true;
    frame.Bounciness = 0.9f;
    PhysicsBody& ball = Drop({0, 1}, {40, 7});
    for (int frames = 0; frames < 300; ++frames) {
        Loop.RunFrame();
        ASSERT_LT(std::abs(ball.GetTransform().LocalPosition().x), 2);
    }
}

}
