/*
 * Runs the opening of a bonus mode as two strands side by side. One waits and then brings up the
 * loading screen; the other plays the sound, darkens the table, crosses the cards and shows the
 * title. They meet at the shared cover task: the caller waits for it, and the title stays until
 * it's done.
 */
#include "features/blackjack/views/results/GameModeStartEffect.hpp"

#include "engine/drawing/Image.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/ui/Fades.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"

namespace Features::BlackJack {

using namespace engine;
using Presentation::SoundsGroupName;
using Rewards::GameModeType;

Task<> GameModeStartEffect::RunAnimation(GameModeType gameMode) {
    const Boot::GameMode* mode = Boot::GameModes::Find(gameMode);
    // An instant pace skips the whole show as well, and the caller gets an empty task.
    if (!mode || !mode->Announcement || Pace::Current().IsInstant())
        return {};
    // Set before the announcement starts, because the title awaits this task.
    _cover = LoadingScreenShow(mode->Announcement->ScreenDelay);
    Announce(*mode);
    return _cover;
}

// Takes the mode by value, so the coroutine has its own copy across the pause.
Task<> GameModeStartEffect::Announce(Boot::GameMode mode) {
    const Boot::GameModeAnnouncement& announcement = *mode.Announcement;
    if (announcement.CardsSound)
        _soundsService->PlayAudio(SoundsGroupName::BiomeAttackLoading, *announcement.CardsSound,
                                  Presentation::SoundType::Sound);
    ShowGameModeStartEffect();
    co_await Pause(announcement.TitleDelay, _token);
    ShowTitle(mode);
}

Task<> GameModeStartEffect::ShowTitle(Boot::GameMode mode) {
    ClipPlayer& title = _blackJackAnimationsLoader->GetTitle(mode.Game);
    _soundsService->PlayAudio(mode.Announcement->SoundsGroup, mode.Announcement->TitleSound,
                              Presentation::SoundType::Sound);
    title.Holder().SetActive(true);
    co_await While([player = Ref<ClipPlayer>(title)] { return player->IsPlaying(); }, _token);
    // Even when its clip ends early, the title stays until the screen is covered, so the bare
    // table doesn't show in between.
    co_await _cover;
    title.Holder().SetActive(false);
}

void GameModeStartEffect::ShowGameModeStartEffect() {
    // The darkening needs an open panel; the cards cross without it.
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
