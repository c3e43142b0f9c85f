#include "features/kingdom/build/BuildMetaCongratulationsState.hpp"

#include "engine/base/AtEnd.hpp"
#include "features/kingdom/build/CongratulationsPanel.hpp"
#include "features/kingdom/build/CongratulationsPanelPresenter.hpp"
#include "markov/blackjack/BlackJackMarkovChain.hpp"

namespace Features::Kingdom {

using namespace engine;
using namespace Presentation;
using Boot::GlobalState;
using Global::PanelName;

Task<> BuildMetaCongratulationsState::Enter(CancellationToken token) {
    _effectsService->PlayConfettiOnBordersOfScreen(token, false);
    // The player takes his time, and whoever has led him here doesn't wait for him.
    ShowUI(std::move(token));
    return {};
}

Task<> BuildMetaCongratulationsState::ShowUI(CancellationToken token) {
    co_await PraiseFirstKingdom(token);
    _soundsService->PlayAudio(SoundsGroupName::BuildingMeta, AudioClipName::BuildMetaComplete,
                              SoundType::Sound);
    const auto clouds = co_await WaitForNext(token);
    co_await MoveToNextBiome();
}

Task<std::shared_ptr<void>> BuildMetaCongratulationsState::WaitForNext(CancellationToken token) {
    const AtEnd close([this] { _panelService->HidePanelForce(PanelName::CongratulationsPanel); });
    const auto panel = co_await _panelService->OpenPanelWithPresenter<CongratulationsPanelPresenter>(
        PanelName::CongratulationsPanel);
    co_await panel->Panel()->NextButton->WaitForClick(std::move(token));
    co_return co_await _loadingScreen->Cover();
}

Task<> BuildMetaCongratulationsState::PraiseFirstKingdom(CancellationToken token) {
    if (_tutorialService->GetTutorialStage(StageId::BuildMetaCompleteBiome).IsCompleted)
        co_return;
    if (auto* dialogue = _dialogueService.Find())
        co_await dialogue->PlayTutorialDialogue(StageId::BuildMetaCompleteBiome).Under(token);
    _tutorialService->CompleteTutorial(StageId::BuildMetaCompleteBiome);
}

Task<> BuildMetaCongratulationsState::MoveToNextBiome() {
    _gameModesService->BlackJack()->Resolve<Markov::BlackJackMarkovChain>()->InitializeProcesses();
    const bool hasMoved = co_await _biomeService->SetupNewBiome();
    co_await _gameStateMachine->EnterState(hasMoved ? GlobalState::LoadMoveMetaState
                                                    : GlobalState::LoadDefaultState);
}

}
