#include "boot/flow/LoadGameModesSceneState.hpp"

#include "boot/ISceneLoader.hpp"
#include "boot/IWarmUpGameModeSceneService.hpp"
#include "engine/tasks/Together.hpp"
#include "ui/loading/GameLoadingPanel.hpp"
#include "ui/panels/UIFactory.hpp"

namespace Boot {

using namespace engine;

Task<> LoadGameModesSceneState::Run(CancellationToken) {
    auto& sceneLoader = _container->Get<ISceneLoader>();
    SetProgress(50, "Load BlackJack");
    co_await WhenAll(sceneLoader.LoadSceneFromAddressable("BlackJackGameScene"),
                     sceneLoader.LoadSceneFromAddressable("BuildMetaGameScene"));
    SetProgress(75, "WarmUp GameModes");
    co_await _container->Get<IWarmUpGameModeSceneService>().WarmUp();
    MoveLoadingScreen();
    sceneLoader.UnloadBootstrapScene();
    SetProgress(85, "Done warmup GameModes");
    EnterState(GlobalState::EndInitializationState);
}

void LoadGameModesSceneState::MoveLoadingScreen() {
    const auto panel = _container->Get<Ui::IPanelService>().GetOpenedPanel<Ui::GameLoadingPanel>();
    if (!panel)
        return;
    panel->Holder().SetParent(_container->Get<Ui::IUIFactory>().UIRoot());
    panel->GetRect().SetLocalScale({1, 1, 1});
    panel->GetRect().SetAnchoredPosition({});
}

}
