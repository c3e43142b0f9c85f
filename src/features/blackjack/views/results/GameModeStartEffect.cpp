#include "features/blackjack/views/results/GameModeStartEffect.hpp"

#include "engine/drawing/Image.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/ui/Fades.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;
using Rewards::GameModeType;

// Times in seconds.
struct GameModeStartEffect::Announcement {
    GameModeType Mode;
    double ScreenDelay, TitleDelay;
    std::optional<AudioClipName> StartSound;
    BlackJackAnimationName Title;
    SoundsGroupName TitleGroup;
    AudioClipName TitleSound;
};

const GameModeStartEffect::Announcement* GameModeStartEffect::Find(GameModeType gameMode) {
    static const Announcement announcements[]{
        {GameModeType::BiomeAttack, 1.5, 0.65, AudioClipName::AttackCardCombo,
         BlackJackAnimationName::DirigibleAttack, SoundsGroupName::BiomeAttackLoading,
         AudioClipName::AttackAnnouncement},
        {GameModeType::DuckHunt, 1.25, 0.65, AudioClipName::AttackCardCombo,
         BlackJackAnimationName::RoyalHunt, SoundsGroupName::RoyalHuntLoading,
         AudioClipName::RoyalHuntAnnouncement},
        {GameModeType::GatesRobbery, 1.73, 0.4, std::nullopt, BlackJackAnimationName::PartySafe,
         SoundsGroupName::GateRobberyLoading, AudioClipName::RobberyAnnouncement},
    };
    const auto place = std::ranges::find(announcements, gameMode, &Announcement::Mode);
    return place == std::end(announcements) ? nullptr : place;
}

Task<> GameModeStartEffect::RunAnimation(GameModeType gameMode) {
    const Announcement* announcement = Find(gameMode);
    if (!announcement || Pace::Current().IsInstant())
        return {};
    _cover = LoadingScreenShow(announcement->ScreenDelay);
    Announce(*announcement);
    return _cover;
}

Task<> GameModeStartEffect::Announce(Announcement announcement) {
    if (announcement.StartSound)
        _soundsService->PlayAudio(SoundsGroupName::BiomeAttackLoading, *announcement.StartSound,
                                  Presentation::SoundType::Sound);
    ShowGameModeStartEffect();
    co_await Pause(announcement.TitleDelay, _token);
    ShowTitle(announcement);
}

Task<> GameModeStartEffect::ShowTitle(Announcement announcement) {
    ClipPlayer& title = _blackJackAnimationsLoader->GetAnimation(announcement.Title);
    _soundsService->PlayAudio(announcement.TitleGroup, announcement.TitleSound,
                              Presentation::SoundType::Sound);
    title.Holder().SetActive(true);
    co_await While([player = Ref<ClipPlayer>(title)] { return player->IsPlaying(); }, _token);
    co_await _cover;
    title.Holder().SetActive(false);
}

void GameModeStartEffect::ShowGameModeStartEffect() {
    if (const auto panel = _panelService->GetOpenedPanel<IBlackJackGamePanel>())
        FadeTo(panel->DarkScreen(), 0.96f, 1)
            .SetEase(Ease::InOutSine)
            .SetId("ShowGameModeStartEffect")
            .Wait(_token);
    _cardCrossTweenEffects->PreModeTwoCardsEffect(_token);
}

Task<> GameModeStartEffect::LoadingScreenShow(double secDelayBeforeScreenShow) {
    co_await Pause(secDelayBeforeScreenShow, _token);
    co_await _loadingScreen->FastShow();
}

}
