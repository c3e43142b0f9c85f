#include "features/comingsoon/ComingSoon.hpp"

#include "boot/IGameStateMachine.hpp"
#include "boot/camera/ICameraService.hpp"
#include "boot/modes/GameModeScene.hpp"
#include "features/comingsoon/HandPrize.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "tools/api/IGameSimulatorService.hpp"
#include "ui/covers/ILoadingScreen.hpp"

namespace Features::ComingSoon {

using namespace engine;
using Boot::GlobalState;
using SceneService = Boot::ISceneService<ComingSoonSceneProvider>;

namespace {

class ShownState final : public Foundation::State {
public:
    Task<> Enter(CancellationToken token) override {
        auto& scene = _sceneService->GameSceneComponentsProvider();
        scene.Canvas->SetCamera(_cameraService->MainCamera());
        const std::int64_t coins = _handPrize->Take();
        scene.Prize->SetActive(coins > 0);
        scene.PrizeText->SetText("+" + Foundation::TextToLettersConverter::FormatWithSpace(coins));
        scene.EnableScene();
        _loadingScreen->FastHide();
        WaitForWayBack(token);
        return {};
    }

private:
    Task<> WaitForWayBack(CancellationToken token) {
        if (!_gameSimulatorService->IsSimulation())
            co_await _sceneService->GameSceneComponentsProvider().BackButton->WaitForClick(token);
        co_await _loadingScreen->FastShow();
        if (token.IsCancelled())
            co_return;
        co_await _gameStateMachine->EnterState(GlobalState::LoadDefaultState);
        _loadingScreen->FastHide();
    }

    Inject<SceneService> _sceneService;
    Inject<HandPrize> _handPrize;
    Inject<Boot::ICameraService> _cameraService;
    Inject<Boot::IGameStateMachine> _gameStateMachine;
    Inject<Ui::ILoadingScreen> _loadingScreen;
    Inject<Tools::IGameSimulatorService> _gameSimulatorService;
};

class HiddenState final : public Foundation::State {
public:
    Task<> Enter(CancellationToken) override {
        _sceneService->GameSceneComponentsProvider().DisableScene();
        return {};
    }

private:
    Inject<SceneService> _sceneService;
};

}

ComingSoonStateMachine::ComingSoonStateMachine(Scope* container) : GameModeStateMachine(*container) {
    Add<ShownState>();
    Add<HiddenState>();
}

Task<> ComingSoonStateMachine::EnterBootstrapState() { return EnterState<ShownState>(); }
Task<> ComingSoonStateMachine::EnterCleanupState() { return EnterState<HiddenState>(); }

void AddComingSoonModes() {
    for (const Boot::GameMode& mode : Boot::AllGameModes())
        Boot::AddGameMode<ComingSoonStateMachine, ComingSoonSceneProvider>(
            mode.LoadState, [](Scope& scope) { scope.Bind<HandPrize>(); });
}

}
