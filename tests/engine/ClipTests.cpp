#include "engine/animation/ClipPlayer.hpp"
#include "engine/reflection/JsonText.hpp"
#include "engine/scene/World.hpp"

#include <gmock/gmock.h>

using namespace engine;
using testing::ElementsAre;

namespace {

ClipHandle Parse(const char* text) { return std::make_shared<Clip>(FromJsonText<Clip>(text)); }

TEST(ClipPlayer, MovesItsObjectsAndRaisesTheNamedMoments) {
    FrameLoop loop;
    const auto world = Make<World>(loop);
    SceneObject& door = world->Create("Door", world->Root());
    SceneObject& knob = world->Create("Knob", door);
    auto& player = door.AddComponent<ClipPlayer>();
    std::vector<std::string> moments;
    const Subscription heard =
        player.ClipEvent.Subscribe([&](const std::string& name) { moments.push_back(name); });
    const ClipHandle clip = Parse(R"({
        "Length": 1, "IsLoop": true,
        "Tracks": [
            { "Property": "Position", "Keys": [ [0, [0, 0, 0]], [0.5, [10, 0, 0], "Linear"] ] },
            { "Path": "Knob", "Property": "Active", "Keys": [ [0, [1]], [0.5, [0]] ] }
        ],
        "Events": [ { "Time": 0, "Name": "begin" }, { "Time": 0.5, "Name": "open" } ]
    })");
    EXPECT_THAT(clip->Problems(), ElementsAre());
    player.Play(clip);
    loop.Run(0.25);
    EXPECT_NEAR(door.GetTransform().LocalPosition().x, 5, 0.01);
    loop.Run(0.5);
    EXPECT_FALSE(knob.IsActive());
    loop.Run(0.5);
    EXPECT_THAT(moments, ElementsAre("begin", "open", "begin"));
    player.Sample(clip, 0.25f);
    loop.Run(1);
    EXPECT_FALSE(player.IsPlaying());
    EXPECT_NEAR(door.GetTransform().LocalPosition().x, 5, 0.01);
}

TEST(ClipPlayer, GoesRoundAndRoundWhateverItsLength) {
    for (int frames = 1; frames <= 120; ++frames) {
        FrameLoop loop;
        const auto world = Make<World>(loop);
        auto& player = world->Create("Hand", world->Root()).AddComponent<ClipPlayer>();
        const auto clip = std::make_shared<Clip>();
        clip->Length = float(frames) / 60;
        clip->IsLoop = true;
        player.Play(clip);
        loop.Run(3 * double(clip->Length));
        EXPECT_TRUE(player.IsPlaying()) << frames << " frames long";
    }
}

TEST(Clip, TellsWhatIsWrongInIt) {
    const auto clip = Parse(R"({ "Tracks": [
        { "Property": "Colour", "Keys": [ [0, [1]] ] },
        { "Property": "Scale", "Keys": [ [0, [1]] ] },
        { "Property": "Active", "Keys": [ [1, [1]], [0, [1]] ] }
    ]})");
    EXPECT_THAT(clip->Problems(), ElementsAre("nothing is called Colour", "each key of Scale has 3 numbers",
                                              "the keys of Active stand in the order of their time"));
}

}
