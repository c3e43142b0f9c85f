#include "PresentationFixture.hpp"
#include "presentation/sounds/SoundsService.hpp"
#include "presentation/sounds/SoundsStorage.hpp"

using namespace Presentation;
using namespace engine;

namespace {

class SoundsServiceTest : public PresentationTest {
protected:
    SoundsServiceTest() {
        PlayerSave.Own(Sounds());
        Get<ISoundsStorage>().InitializeAndWarmup({});
    }

    SoundsService& Sounds() { return Get<SoundsService>(); }
    void Play(AudioClipName clip, SoundType type = SoundType::Sound) {
        Sounds().PlayAudio(SoundsGroupName::MainGameplay, clip, type);
    }
    std::vector<AudioSource*> Sources() {
        return World->Root().Child("SoundsService")->GetAllInChildren<AudioSource>();
    }
    std::vector<std::string> Playing() {
        std::vector<std::string> playing;
        for (const AudioSource* source : Sources())
            if (source->IsPlaying())
                playing.push_back(source->GetSound()->Address());
        return playing;
    }
};

TEST_F(SoundsServiceTest, LetsTheSoftestOfTwelveEndForWhatMattersMore) {
    using enum AudioClipName;
    Sounds().Initialize();
    for (const AudioClipName clip :
         {MainGamePlayToolTip, MainGamePlayJingle, MainGamePlayChestOpen, MainGamePlayClouds,
          MainGamePlayMoveCollectEnergy, MainGamePlayMoveCollectCoins, MainGamePlayCollectCoins,
          MainGamePlayResourceCollect, MainGamePlayOfferOpenLock, MainGamePlayOpenOfferEventsPanels,
          MainGamePlayChestCardShow, MainGamePlayCoinRain})
        Play(clip);
    EXPECT_EQ(Playing().size(), 12u);
    EXPECT_EQ(Playing().front(), "ui/hint");
    Play(MainGamePlayShopPurchaseNotify);
    EXPECT_EQ(Playing().front(), "shop/purchase");
    Play(MainGamePlayExitPanel); // softer than all that are heard
    EXPECT_EQ(std::ranges::count(Playing(), "ui/close"), 0);
}

TEST_F(SoundsServiceTest, HearsTwoOfAKindAtOnceAsOne) {
    Sounds().Initialize();
    Play(AudioClipName::MainGamePlayJingle);
    Play(AudioClipName::MainGamePlayJingle);
    EXPECT_EQ(Playing().size(), 1u);
    Loop.Run(0.1);
    Play(AudioClipName::MainGamePlayJingle);
    EXPECT_EQ(Playing().size(), 2u);
}

TEST_F(SoundsServiceTest, NeverRepeatsWhatIsHeardAgainAndAgain) {
    Sounds().Initialize();
    const AudioSource& first = *Sources().front();
    float before = 0;
    for (int tap = 0; tap < 1000; ++tap) {
        Play(AudioClipName::MainGamePlayClickCommon);
        const float semitones = 12 * std::log2(first.Pitch());
        EXPECT_LE(std::abs(semitones), 1);
        EXPECT_GT(std::abs(semitones - before), 0.4f);
        before = semitones;
        Loop.Run(0.2);
    }
    Play(AudioClipName::MainGamePlayJingle);
    EXPECT_EQ(first.Pitch(), 1);
}

TEST_F(SoundsServiceTest, GoesOnWithTheTablesMusicWhereTheOtherEnded) {
    Sounds().Initialize();
    const Subscription added = Get<ISoundsStorage>().Add(
        {SoundsGroupName::PlinkoEventMode, Config<GroupSoundsConfig>("sounds/groups/PlinkoEventMode")});
    const AudioSource& music = *Sources().back();
    Play(AudioClipName::MainGamePlayAmbient, SoundType::Music);
    Loop.Run(4);
    Play(AudioClipName::MainGamePlayAmbient, SoundType::Music);
    EXPECT_NEAR(music.Position(), 4, 0.1);
    Sounds().PlayAudio(SoundsGroupName::PlinkoEventMode, AudioClipName::PlinkoAmbient, SoundType::Music);
    EXPECT_EQ(music.Position(), 0);
    Loop.Run(6);
    Play(AudioClipName::MainGamePlayAmbient, SoundType::Music);
    EXPECT_NEAR(music.Position(), 6, 0.1);
}

TEST_F(SoundsServiceTest, StaysSilentWithOneLineForWhatIsNotThere) {
    Sounds().Initialize();
    Play(AudioClipName::PlinkoHitCommon);
    Sounds().PlayAudio(SoundsGroupName::Tournament, AudioClipName::TournamentCurrencyCollect,
                       SoundType::Sound);
    EXPECT_TRUE(Log.Has("Cant found MainGameplay with PlinkoHitCommon"));
    EXPECT_TRUE(Log.Has("Cant found Tournament with TournamentCurrencyCollect"));
    Pace::Current().SetInstant(true);
    Play(AudioClipName::MainGamePlayJingle);
    EXPECT_EQ(Playing().size(), 0u);
}

TEST_F(SoundsServiceTest, KeepsThePlayersSilence) {
    Sounds().Initialize();
    EXPECT_EQ(PlayerSave.Saves, 1);
    Play(AudioClipName::MainGamePlayAmbient, SoundType::Music);
    Sounds().MuteMusic(true);
    EXPECT_TRUE(PlayerSave.Stored.SoundsSaveData->MusicIsMute);
    EXPECT_TRUE(Sources().back()->IsMuted());
    EXPECT_TRUE(Sources().back()->IsPlaying());
    EXPECT_FALSE(Sources().front()->IsMuted());
}

TEST_F(SoundsServiceTest, IsSilentFromTheStartWhenThePlayerWantedItSo) {
    PlayerSave.Stored.SoundsSaveData = SaveSystem::SoundsSaveData{.SoundsIsMute = true};
    PlayerSave.Load();
    Sounds().Initialize();
    EXPECT_EQ(PlayerSave.Saves, 0);
    EXPECT_TRUE(Sources().front()->IsMuted());
    EXPECT_FALSE(Sources().back()->IsMuted());
}

TEST_F(PresentationTest, HasNoSoundsForTheWindowsOfTheStart) {
    EXPECT_FALSE(Get<ISoundsStorage>().Get(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayExitPanel));
    EXPECT_EQ(Log.Errors.size(), 0u);
}

// What people write by hand: every clip of the game has its sound, in one group.
TEST(SoundsContent, HasASoundForEveryName) {
    LogCapture log;
    std::map<AudioClipName, int> found;
    for (const auto& [name, value] : TypeOf<SoundsGroupName>().Values) {
        const Config<GroupSoundsConfig> config("sounds/groups/" + std::string(name));
        EXPECT_EQ(config->Group, SoundsGroupName(value)) << name;
        for (const AudioClip& clip : config->Clips) {
            EXPECT_GT(clip.Sound ? clip.Sound->Duration() : 0, 0) << NameOf(clip.Name);
            ++found[clip.Name];
        }
    }
    for (const auto& [name, value] : TypeOf<AudioClipName>().Values)
        EXPECT_TRUE(found.contains(AudioClipName(value))) << name;
    EXPECT_EQ(log.Errors, std::vector<std::string>());
}

}
