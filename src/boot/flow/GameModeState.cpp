#include "boot/flow/GameModeState.hpp"

#include "engine/animation/Tween.hpp"
#include "engine/drawing/Sprites.hpp"

#include <map>

namespace Boot {

using namespace engine;

namespace {

enum class View { Default, Map, Unchanged };
enum class Ready { BeforeItBegins, AfterItBegan, Whenever };

}

// In what the modes differ when they come and go.
struct GameModeState::Manners {
    bool UnloadsOthers = false;
    View Camera = View::Default;
    Ready IsReady = Ready::AfterItBegan;
    bool HidesCover = true;
    std::optional<Killing> TweensAtExit = Killing::Complete;
    bool CleansUpAtExit = true; // the raids and the hunt are cleaned up when their scene is unloaded
    bool ResetsCameraAtExit = false;

    static const Manners& Of(GlobalState state) {
        static const Manners raid{
            .IsReady = Ready::BeforeItBegins, .TweensAtExit = {}, .CleansUpAtExit = false};
        static const std::map<GlobalState, Manners> all{
            {GlobalState::LoadBiomeAttack, raid},
            {GlobalState::LoadGatesRobberyState, raid},
            {GlobalState::LoadDuckHuntPartyState,
             {.Camera = View::Unchanged,
              .IsReady = Ready::BeforeItBegins,
              .TweensAtExit = {},
              .CleansUpAtExit = false}},
            {GlobalState::LoadMiniSlotState, {.UnloadsOthers = true, .IsReady = Ready::BeforeItBegins}},
            {GlobalState::LoadPlinkoState, {.UnloadsOthers = true}},
            {GlobalState::LoadAutoBattleState,
             {.UnloadsOthers = true, .IsReady = Ready::Whenever, .HidesCover = false, .TweensAtExit = {}}},
            {GlobalState::LoadExcavationState, {}},
            {GlobalState::LoadMoveMetaState,
             {.Camera = View::Map,
              .HidesCover = false,
              .TweensAtExit = Killing::Stop,
              .ResetsCameraAtExit = true}},
            {GlobalState::LoadObserveMetaState, {.Camera = View::Map, .ResetsCameraAtExit = true}},
        };
        return all.at(state);
    }
};

GameModeState::GameModeState(GlobalState state) : LoadState(state), _manners(Manners::Of(state)) {}

Task<> GameModeState::Enter(CancellationToken token) { return LeadBackAfterFailure(Begin(token), token); }

Task<> GameModeState::Begin(CancellationToken token) {
    Sprites::ForgetUnseen(); // the last mode's: all together would fill a phone
    if (_manners.UnloadsOthers)
        _scenesPreloader->UnLoadPreLoadedScene();
    const Task<> load = _scenesPreloader->WaitForSceneLoad(Mode().SceneName);
    co_await load.Under(token);
    if (_manners.Camera == View::Default)
        _cameraService->Reset();
    if (_manners.Camera == View::Map)
        _cameraService->SetCameraSizeForMap();
    GameModeMachine().SetupNewToken();
    if (_manners.IsReady == Ready::BeforeItBegins)
        co_await WaitForInitialization(token);
    const Task<> beginning = GameModeMachine().EnterBootstrapState();
    if (beginning.HasFailed())
        beginning.Result();
    LeadBackAfterFailure(beginning, token);
    if (_manners.IsReady == Ready::AfterItBegan)
        co_await WaitForInitialization(token);
    if (_manners.HidesCover)
        _loadingScreen->FastHide();
}

Task<> GameModeState::WaitForInitialization(CancellationToken token) {
    co_await _gameModesService->WaitForInitializationOf(Mode().Machine, token);
    _gameModesService->OnGameSceneInitialized().Raise(Mode().SceneName);
}

Task<> GameModeState::Exit(CancellationToken) {
    if (_manners.TweensAtExit)
        Tweens::KillAll(*_manners.TweensAtExit);
    if (_manners.ResetsCameraAtExit)
        _cameraService->Reset();
    if (_manners.CleansUpAtExit && ((*_gameModesService).*(Mode().Machine))())
        GameModeMachine().EnterCleanupState();
    return _scenesPreloader->UnloadScene(Mode().SceneName);
}

}
