#include "engine/animation/ClipPlayer.hpp"
#include "engine/animation/Motions.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "engine/scene/World.hpp"
#include "engine/tasks/Pace.hpp"

#include "engine/tasks/Together.hpp"

#include <gmock/gmock.h>

using namespace engine;

namespace {

class PaceTest : public testing::Test {
protected:
    PaceTest() {
        Clip.Length = 1;
        Clip.Tracks = {{"", "Scale", {{0, {0, 0, 0}}, {1, {1, 1, 1}, Ease::Linear}}}};
    }
    // Everything that takes a second and says when it is over.
    std::map<std::string, Task<>> BeginAll() {
        std::map<std::string, Task<>> all;
        all["tween"] = MoveLocalXTo(Place, 10, 1).Wait();
        Sequence sequence;
        sequence.Append(MoveLocalYTo(Place, 10, 0.5)).AppendInterval(0.5);
        all["sequence"] = sequence.Wait();
        all["clip"] = Player.PlayToEnd(std::make_shared<engine::Clip>(Clip), {});
        all["pause"] = Pause(1);
        return all;
    }

    FrameLoop Loop;
    Share<World> TheWorld = Make<World>(Loop);
    SceneObject& Object = TheWorld->Create("Object", TheWorld->Root());
    Transform& Place = Object.GetTransform();
    ClipPlayer& Player = Object.AddComponent<ClipPlayer>();
    engine::Clip Clip;
};

TEST_F(PaceTest, ShortensWhatIsShownButNotTheClock) {
    Pace::Current().SetSpeed(4);
    const auto all = BeginAll();
    const Task<> clock = AsTask(Seconds(1));
    Pace::Current().SetSpeed(1); // what has begun keeps its pace
    Loop.Run(0.2);
    for (const auto& [name, task] : all)
        EXPECT_FALSE(task.IsFinished()) << name;
    Loop.Run(0.1);
    for (const auto& [name, task] : all)
        EXPECT_TRUE(task.IsFinished()) << name;
    EXPECT_FALSE(clock.IsFinished());
    EXPECT_EQ(Place.LocalPosition(), Vector3(10, 10, 0));
    EXPECT_EQ(Place.LocalScale(), Vector3::One());
}

TEST_F(PaceTest, EndsEverythingAtOnceWhenItIsInstant) {
    Pace::Current().SetInstant(true);
    for (const auto& [name, task] : BeginAll())
        EXPECT_TRUE(task.IsFinished()) << name;
    EXPECT_EQ(Place.LocalPosition(), Vector3(10, 10, 0));
    EXPECT_EQ(Place.LocalScale(), Vector3::One());

    MoveLocalXTo(Place, 20, 1); // nobody waits for it
    const Tween endless = ScaleTo(Place, 2, 0.5).SetLoops(-1, engine::Loop::Yoyo);
    Loop.RunFrame();
    EXPECT_EQ(Place.LocalPosition().x, 20);
    EXPECT_TRUE(endless.IsActive());

    const CancellationSource source;
    source.Cancel();
    EXPECT_TRUE(Pause(1, source.Token()).IsCancelled());
}

TEST_F(PaceTest, CountsEveryParticleSystem) {
    const auto secondsOfBurst = [this] {
        SceneObject& parent = TheWorld->Create("Effect", TheWorld->Root());
        auto& systems = parent.AddComponent<ParticleSystem>();
        auto& below = TheWorld->Create("Sparks", parent).AddComponent<ParticleSystem>();
        below.Settings().IsLooping = false;
        below.Settings().Duration = 1;
        below.Settings().Bursts = {{}};
        below.Settings().Lifetime = {1, 1};
        systems.Settings().IsLooping = false;
        systems.Play();
        const double begin = Loop.Time();
        Loop.RunUntil([&] { return !below.IsPlaying(); });
        return Loop.Time() - begin;
    };
    const double usual = secondsOfBurst();
    Pace::Current().SetSpeed(2);
    EXPECT_NEAR(secondsOfBurst(), usual / 2, 0.05);
    Pace::Current().SetInstant(true);
    EXPECT_EQ(secondsOfBurst(), 0);
}

TEST_F(PaceTest, LetsNumbersCountUpExactly) {
    std::vector<std::int64_t> shown;
    constexpr std::int64_t most = std::numeric_limits<std::int64_t>::max();
    CountTo(most - 1000, most, 0.5, [&](std::int64_t value) { shown.push_back(value); });
    Loop.Run(1);
    EXPECT_EQ(shown.back(), most);
    EXPECT_TRUE(std::ranges::is_sorted(shown));
    EXPECT_GT(shown.size(), 20u);
}

}
