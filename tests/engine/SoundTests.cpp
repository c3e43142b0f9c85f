#include "engine/scene/World.hpp"
#include "engine/sound/AudioDevice.hpp"
#include "engine/sound/AudioSource.hpp"
#include "engine/sound/Limiter.hpp"
#include "engine/storage/Files.hpp"

#include <gtest/gtest.h>

#include <cstdlib>
#include <numbers>
#include <thread>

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

// What the loudspeaker is given in so many seconds.
std::vector<float> Heard(Voice& voice, double seconds) {
    constexpr int samplesASecond = 44100;
    std::vector<float> stereo(std::size_t(seconds * samplesASecond) * 2);
    voice.MixInto(stereo, samplesASecond);
    return stereo;
}

float Loudest(std::span<const float> samples) {
    return std::abs(std::ranges::max(samples, {}, [](float sample) { return std::abs(sample); }));
}

// Sounds are decoded on another thread.
bool IsHeardSoon(Voice& voice) {
    for (int attempt = 0; attempt < 10000 && voice.IsPlaying(); ++attempt) {
        if (Loudest(Heard(voice, 0.01)) > 0)
            return true;
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    return false;
}

class VoiceTest : public testing::Test {
protected:
    VoiceTest() {
        setenv("SDL_AUDIODRIVER", "dummy", 1);
        AudioDevice::Open();
        AudioDevice::Prepare(Music);
        Voice.Play(0);
        EXPECT_TRUE(IsHeardSoon(Voice));
    }
    ~VoiceTest() override { AudioDevice::Close(); }

    SoundHandle Music = Load("music/table");
    engine::Voice Voice{Music, {}};
};

TEST_F(VoiceTest, FadesInsteadOfBreakingOff) {
    Voice.FadeOut(0.1);
    const std::vector<float> fading = Heard(Voice, 0.2);
    const std::span<const float> whole(fading);
    const std::size_t tenth = whole.size() / 20;
    EXPECT_GT(Loudest(whole.first(tenth)), 2 * Loudest(whole.subspan(9 * tenth, tenth)));
    EXPECT_EQ(Loudest(whole.last(9 * tenth)), 0);
    EXPECT_FALSE(Voice.IsPlaying());
}

TEST_F(VoiceTest, RunsFasterAtAHigherPitch) {
    Voice.Change({.Pitch = 2});
    const double before = Voice.Position();
    Heard(Voice, 1);
    EXPECT_NEAR(Voice.Position() - before, 2, 0.001);
}

TEST(Sound, IsDecodedAtItsNextTurnWhenItCouldNotBe) {
    const std::filesystem::path folder = testing::TempDir() + "sounds-" + std::to_string(getpid());
    const std::string whole = ReadFile(Sound::FileOf("ui/tap")).value();
    std::string damaged = whole;
    damaged.replace(damaged.find("\x05vorbis"), 7, "nothing");
    WriteFile(folder / "sounds/damaged.ogg", damaged);
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    AudioDevice::Open();
    SetContentFolder(folder);
    const SoundHandle sound = Load("damaged");
    Voice silent(sound, {}), heard(sound, {});
    AudioDevice::Prepare(sound);
    silent.Play(0);
    EXPECT_FALSE(IsHeardSoon(silent));
    EXPECT_FALSE(silent.IsPlaying()); // whoever waits for its end goes on
    WriteFile(folder / "sounds/damaged.ogg", whole);
    AudioDevice::Prepare(sound);
    heard.Play(0);
    EXPECT_TRUE(IsHeardSoon(heard));
    AudioDevice::Close();
    SetContentFolder({});
    std::filesystem::remove_all(folder);
}

TEST(Limiter, KeepsLoudMomentsWholeAndSoftOnesAsTheyAre) {
    std::vector<float> loud(44100), soft(44100, 0.5f);
    for (std::size_t index = 0; index < loud.size(); ++index)
        loud[index] = 3 * std::sin(float(index / 2) * 2 * std::numbers::pi_v<float> * 440 / 44100);
    Limiter limiter;
    limiter.Apply(soft, 44100);
    EXPECT_EQ(soft.back(), 0.5f);
    limiter.Apply(loud, 44100);
    EXPECT_LE(Loudest(loud), 1);
    const auto atTheTop =
        std::ranges::count_if(std::span(loud).last(10000), [](float sample) { return sample > 0.94f; });
    EXPECT_LT(atTheTop, 1000); // a wave that was cut off would stay there
}

TEST(AudioSource, StaysSilentForAMissingSound) {
    const SoundHandle sound = Load("no/such/sound");
    EXPECT_EQ(sound->Duration(), 0);
    EXPECT_EQ(Load("no/such/sound"), sound);
}

}
