#include "features/raids/gates/GatesRobberyBootstrapState.hpp"

#include "balance/GatesRobberyRewardsDataContainer.hpp"
#include "boot/GameModeStateMachine.hpp"
#include "features/raids/gates/GatesRobberyGamePanel.hpp"
#include "features/raids/gates/GatesRobberyTutorialGameLoopState.hpp"
#include "logging/Log.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

namespace Features::Raids {

using namespace engine;
using Global::PanelName;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;

Task<> GatesRobberyBootstrapState::Enter(CancellationToken token) {
    _raid->Begin(Rewards::GameModeType::GatesRobbery);
    Prepare();
    const auto presenter = co_await _panelService->OpenPanelWithPresenter<GatesRobberyGamePanelPresenter>(
        PanelName::GatesRobberyGamePanel);
    token.ThrowIfCancelled();
    presenter->Panel()->SetupEnemyPanel(_fakePlayersService->FakeEnemyForSteal(),
                                        _fakePlayersService->CountStealMoney());
    presenter->ForceShow();
    _soundsService->PlayAudio(SoundsGroupName::GateRobberyGameMode, AudioClipName::RobberyGameModeAmbient,
                              Presentation::SoundType::Music);
    if (_tutorialService->GetTutorialStage(Presentation::StageId::GatesRobbery).IsCompleted)
        EnterNext<GatesRobberyGameLoopState>(token);
    else
        EnterNext<GatesRobberyTutorialGameLoopState>(token);
}

void GatesRobberyBootstrapState::Prepare() {
    const auto& row =
        Balance::TableOf<Balance::GatesRobberyRewardsDataContainer>(*_globalBalanceService)
            .GetRewardByCardLevel(_cards->ClaimedLevel(Progression::KingdomAdvancementCardType::Raids));
    const float percent = _gameModesService->BlackJack()
                              ->Resolve<Markov::BlackJackMarkovProcessData>()
                              ->RobberyPercentPredictReward;
    Log::Editor::Debug("Gates Robbery Prediction : {0}", percent);
    const std::int64_t money = _fakePlayersService->CountStealMoney();
    _dataService->Begin(money, _scenarios->SharesOf(row, percent), _config->CountTaps);
    auto& scene = _sceneService->GameSceneComponentsProvider();
    scene.Canvas->SetCamera(_cameraService->MainCamera());
    const auto size = GatesRobberyDataService::SizeOf(money, row.MinReward, row.MaxReward);
    for (std::size_t index = 0; index < scene.CoinsViews.size(); ++index)
        scene.CoinsViews[index]->SetActive(index == std::size_t(size));
    scene.EnableScene();
}

}
