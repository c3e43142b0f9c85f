#include "features/autobattle/mode/AutoBattleBootstrapState.hpp"

#include "engine/drawing/Sprites.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleBootstrapState::Enter(CancellationToken token) {
    _multiplySpinService->Initialize();
    _levelService->BuildLevel();
    co_await WaitForPictures(token);
    co_await _panelService->OpenPanelWithPresenter<AutoBattleFightPanelPresenter>(
        Global::PanelName::AutoBattleFightPanel);
    token.ThrowIfCancelled(); // the player may have left meanwhile
    _board->Show();
    auto& scene = _sceneService->GameSceneComponentsProvider();
    scene.TimeLeft->Initialize(*_dateTimeCounter);
    _deckClickController->Init(*scene.AttackDeck);
    this->StateMachine().ConfirmInitialization();
    _soundsService->PlayAudio(Presentation::SoundsGroupName::AutoBattle,
                              Presentation::AudioClipName::AutoBattleMusic, Presentation::SoundType::Music);
    _exit->HideCover();
    EnterNext<AutoBattleResolveWaitForSpinState>(token);
}

Task<> AutoBattleBootstrapState::WaitForPictures(CancellationToken token) const {
    constexpr double patience = 3; // seconds; a picture that takes longer comes when it comes
    std::vector<SpriteHandle> pictures{_levels->Levels.at(_saveLoadService->Battle().LevelIndex).Ground};
    for (const AutoBattleEnemySaveData& enemy : _saveLoadService->Battle().EnemiesSaveData)
        pictures.push_back(_enemies->GetAutoBattleEnemyConfiguration(enemy.MonsterName).Picture);
    Sprites::Prepare(pictures);
    const double end = FrameLoop::Current().Time() + patience;
    co_await Until([&] { return Sprites::AreReady(pictures) || FrameLoop::Current().Time() > end; },
                   std::move(token));
}

}
