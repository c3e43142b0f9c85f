#include "features/raids/attack/BiomeAttackReloadState.hpp"

#include "features/raids/attack/BiomeAttackBootstrapState.hpp"

namespace Features::Raids {

using namespace engine;

Task<> BiomeAttackReloadState::Enter(CancellationToken token) {
    const auto clouds = co_await _loadingScreen->Cover();
    _panelService->HidePanelForce(Global::PanelName::BiomeAttackGamePanel);
    _kingdom->CleanUp();
    co_await _kingdom->Spawn(_selection->CurrentEnemy(), token);
    _soundsService->PlayAudio(Presentation::SoundsGroupName::MainGameplay,
                              Presentation::AudioClipName::MainGamePlayClouds,
                              Presentation::SoundType::Sound);
    EnterNext<BiomeAttackBootstrapState>(token);
}

}
