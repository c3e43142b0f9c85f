#include "engine/scene/World.hpp"
#include "engine/sound/AudioSource.hpp"

#include <gtest/gtest.h>

using namespace engine;

namespace {

SoundHandle Load(std::string_view address) {
    SoundHandle sound;
    TextForm<SoundHandle>::FromText(sound, address);
    return sound;
}

TEST(AudioSource, KeepsTimeWithTheFramesWhenNothingIsHeard) {
    FrameLoop loop;
    const auto world = Make<World>(loop);
    auto& source = world->Create("Source", world->Root()).AddComponent<AudioSource>();
    const SoundHandle music = Load("music/table");
    ASSERT_GT(music->Duration(), 20);
    source.SetSound(music);
    source.SetLooping(true);
    source.SetPosition(music->Duration() - 1);
    source.SetMuted(true);
    source.Play();
    loop.Run(3);
    EXPECT_TRUE(source.IsPlaying());
    EXPECT_NEAR(source.Position(), 2, 0.1);
    source.SetLooping(false);
    loop.Run(music->Duration());
    EXPECT_FALSE(source.IsPlaying());
}

TEST(AudioSource, StaysSilentForAMissingSound) {
    const SoundHandle sound = Load("no/such/sound");
    EXPECT_EQ(sound->Duration(), 0);
    EXPECT_EQ(Load("no/such/sound"), sound);
}

}
