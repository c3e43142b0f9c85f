#include "engine/particles/ParticleSystem.hpp"
#include "engine/scene/World.hpp"

#include <gmock/gmock.h>

using namespace engine;

namespace {

class Particles : public testing::Test {
protected:
    Particles() {
        System.Settings() = {.Bursts = {{0, 2, 3, 0.2f}}, .Lifetime = 1};
        System.SetAttractor(Attractor);
        _subscriptions += Attractor.Attracted.Subscribe([this] { ++Arrived; });
        System.Play();
    }

    FrameLoop Loop;
    Share<World> TheWorld = Make<World>(Loop);
    SceneObject& Object = TheWorld->Create("Coins", TheWorld->Root());
    ParticleSystem& System = Object.AddComponent<ParticleSystem>();
    ParticleAttractor& Attractor =
        TheWorld->Create("Counter", TheWorld->Root()).AddComponent<ParticleAttractor>();
    int Arrived = 0;

private:
    Subscriptions _subscriptions;
};

TEST_F(Particles, ComeInBurstsAndTellOfEachArrival) {
    Loop.Run(0.1);
    EXPECT_EQ(System.ParticleCount(), 2u);
    Loop.Run(0.5);
    EXPECT_EQ(System.ParticleCount(), 6u);
    Loop.Run(0.7);
    EXPECT_EQ(Arrived, 4);
    EXPECT_TRUE(System.IsPlaying());
    Loop.Run(0.5);
    EXPECT_EQ(Arrived, 6);
    EXPECT_FALSE(System.IsPlaying());
}

TEST_F(Particles, FlyOnAfterAStopAndGoWithTheirObject) {
    Loop.Run(0.1);
    System.Stop();
    Loop.Run(0.5);
    EXPECT_EQ(System.ParticleCount(), 2u);
    EXPECT_TRUE(System.IsPlaying());
    Object.SetActive(false);
    EXPECT_FALSE(System.IsPlaying());
}

TEST_F(Particles, AllArriveAtOnceWhenFinished) {
    Loop.Run(0.1);
    System.Finish();
    EXPECT_EQ(Arrived, 6);
    EXPECT_FALSE(System.IsPlaying());
}

TEST_F(Particles, StreamAtTheirRateUpToTheMaximum) {
    System.Settings() = {.IsLooping = true, .SimulationSpeed = 2, .ParticlesPerSecond = 10, .Lifetime = 100};
    System.Play();
    Loop.Run(2);
    EXPECT_NEAR(double(System.ParticleCount()), 40, 1);
    System.Settings().MaximumCount = 50;
    Loop.Run(2);
    EXPECT_EQ(System.ParticleCount(), 50u);
}

}
