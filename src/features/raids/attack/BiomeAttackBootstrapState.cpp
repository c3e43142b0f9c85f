#include "features/raids/attack/BiomeAttackBootstrapState.hpp"

#include "features/raids/attack/BiomeAttackArmageddonState.hpp"
#include "features/raids/attack/BiomeAttackTutorialGameLoopState.hpp"

namespace Features::Raids {

using namespace engine;
using Global::PanelName;

Task<> BiomeAttackBootstrapState::Enter(CancellationToken token) {
    _raid->Begin(Rewards::GameModeType::BiomeAttack);
    auto& scene = _sceneService->GameSceneComponentsProvider();
    scene.EnableScene();
    scene.OnUpdate(); // the marks need its place on this screen
    const auto presenter = co_await _panelService->OpenPanelWithPresenter<BiomeAttackGamePanelPresenter>(
        PanelName::BiomeAttackGamePanel);
    token.ThrowIfCancelled();
    presenter->ShowIsland(_selection->CurrentEnemy()->FakeEnemy, _kingdom->Targets());
    scene.PlayOpening(token);
    _soundsService->PlayAudio(Presentation::SoundsGroupName::BiomeAttack,
                              Presentation::AudioClipName::AttackGameModeAmbient,
                              Presentation::SoundType::Music);
    if (_debug->IsArmageddon)
        EnterNext<BiomeAttackArmageddonState>(token);
    else if (_tutorialService->GetTutorialStage(Presentation::StageId::BiomeAttack).IsCompleted)
        EnterNext<BiomeAttackGameLoopState>(token);
    else
        EnterNext<BiomeAttackTutorialGameLoopState>(token);
}

}
