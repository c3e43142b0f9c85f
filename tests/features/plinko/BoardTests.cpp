#include "engine/scene/World.hpp"
#include "features/plinko/board/PlinkoBallMotion.hpp"
#include "support/FixedRandom.hpp"

#include <gmock/gmock.h>

using namespace engine;
using namespace Features::Plinko;
using Markov::PlinkoBallDirectionMagnet;

namespace {

// The tests say what the ball touches; nothing falls.
class BallMotionTests : public testing::Test {
protected:
    BallMotionTests() {
        Board.AddComponent<PhysicsWorld>();
        Holder.GetTransform().SetLocalPosition({0, 3, -4});
        Body = Holder.AddComponent<PhysicsBody>();
        Ball = Holder.AddComponent<PlinkoBallMotion>();
        Ball->Launch();
    }
    // How much a touch changes the speed to the right.
    float Nudge(PlinkoBallDirectionMagnet direction, float fallingSpeed) {
        Body->SetVelocity({0.5f, fallingSpeed});
        Ball->MagnetForce(direction);
        EXPECT_FLOAT_EQ(Body->Velocity().y, fallingSpeed);
        return Body->Velocity().x - 0.5f;
    }

    FrameLoop Loop;
    Share<World> TheWorld = Make<World>(Loop);
    SceneObject& Board = TheWorld->Create("Board", TheWorld->Root());
    SceneObject& Holder = TheWorld->Create("Ball", Board);
    Ref<PhysicsBody> Body;
    Ref<PlinkoBallMotion> Ball;
};

TEST_F(BallMotionTests, IsDrawnToItsSideAtEachTouchByItsSpeed) {
    for (const float speed : {-2.5f, 2.5f})
        EXPECT_FLOAT_EQ(Nudge(PlinkoBallDirectionMagnet::Right, speed), 0.8f);
    EXPECT_FLOAT_EQ(Nudge(PlinkoBallDirectionMagnet::Left, -0.3f), -0.3f);
    EXPECT_FLOAT_EQ(Nudge(PlinkoBallDirectionMagnet::Right, 0), 0);
}

TEST_F(BallMotionTests, IsDrawnToAnySideOnlyOnceWhenNoneWasDecided) {
    const FixedRandom chance({FixedRandom::Number(1)});
    EXPECT_FLOAT_EQ(std::abs(Nudge(PlinkoBallDirectionMagnet::Default, -2)), 0.8f);
    EXPECT_FLOAT_EQ(Nudge(PlinkoBallDirectionMagnet::Default, -2), 0);
}

TEST_F(BallMotionTests, IsPushedFromTheMiddleOfABumper) {
    SceneObject& bumper = TheWorld->Create("Bumper", Board);
    Body->SetVelocity({});
    Ball->PushFrom(bumper, 5); // 3 above it and 4 before it
    EXPECT_FLOAT_EQ(Body->Velocity().x, 0);
    EXPECT_FLOAT_EQ(Body->Velocity().y, 3);
    bumper.GetTransform().SetLocalPosition(Holder.GetTransform().LocalPosition());
    Ball->PushFrom(bumper, 5);
    EXPECT_FLOAT_EQ(Body->Velocity().y, 3) << "from the same place there is no way";
}

}
