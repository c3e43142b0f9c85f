#include "features/blackjack/states/BlackJackTutorialRulesState.hpp"

#include "engine/ui/Button.hpp"
#include "engine/ui/LastTap.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "features/blackjack/states/BlackJackGameLoopState.hpp"
#include "foundation/scene/Lifted.hpp"
#include "logging/Log.hpp"
#include "ui/loading/BlackScreenPanel.hpp"

namespace Features::BlackJack {

using namespace engine;
using Foundation::Lifted;
using Global::PanelLocation;
using Global::PanelName;
using Presentation::StageId;

Task<> BlackJackTutorialRulesState::Enter(CancellationToken token) {
    constexpr int handsBeforeRules = 3;
    constexpr float hintDelay = 4;
    Log::Tutorial::Debug("Enter BlackJack Rules Tutorial");
    if (_counter >= handsBeforeRules && !IsSimulation()) {
        co_await Tolerate(ExplainRules(token));
        token.ThrowIfCancelled();
        _pointer->PointAtDeckAfter(hintDelay);
    }
    co_await BlackJackGameLoopState::Enter(token);
}

Task<> BlackJackTutorialRulesState::ExplainRules(CancellationToken token) {
    if (!_panelService->GetOpenedPanel<IBlackJackGamePanel>() || !_runtimeService->ScoreBar())
        co_return;
    DisableAutoRoll(); // or hands would be dealt while the player reads
    LastTap::Current().Replace();
    const CancellationSource lesson = CancellationSource::Linked({token});
    const auto endLesson = [this, &lesson](bool isPlayingByItself = true) {
        if (!isPlayingByItself)
            return;
        lesson.Cancel();
        if (auto* dialogue = _dialogueService.Find())
            dialogue->ForceCancelDialogue();
    };
    const Subscription simulation = _gameSimulator->IsSimulation().OnValueChanged(endLesson);
    const Task<> explanation = LeadToRules(lesson.Token());
    co_await Ended(explanation);
    endLesson();
    _pointer->Hide();
    _table->FillScoreBar(false);
    _panelService->HidePanelForce(PanelName::BlackScreenPanel);
    explanation.Result();
    co_await _tutorialService->CompleteTutorial(StageId::BlackJackRules);
}

Task<> BlackJackTutorialRulesState::LeadToRules(CancellationToken token) {
    co_await _panelService->OpenPanelWithPresenter<Ui::IPanelPresenterLogic>(PanelName::BlackScreenPanel);
    token.ThrowIfCancelled();
    SceneObject& front = _uiFactory->GetRootFor(PanelLocation::Content);
    _panelService->GetPanel(PanelName::BlackScreenPanel)->Holder().SetParent(front);
    const Ref<Foundation::Actor> scoreBar = _runtimeService->ScoreBar();
    const Lifted liftedBar(scoreBar->Holder(), front);
    const Lifted liftedButton(_panelService->GetOpenedPanel<IBlackJackGamePanel>()->RulesButton().Holder(),
                              front);
    if (auto* dialogue = _dialogueService.Find())
        co_await dialogue->PlayTutorialDialogueWithoutHide(StageId::BlackJackRules).Under(token);
    _table->FillScoreBar(true);
    constexpr PointerAim belowNumbers{{0, -60}};
    _pointer->PointAt(scoreBar->GetTransform(), _uiFactory->GetRootFor(PanelLocation::Technical),
                      belowNumbers);
    co_await WaitForRulesPanel(token);
}

Task<> BlackJackTutorialRulesState::WaitForRulesPanel(CancellationToken token) {
    const CompletionSource<> opened;
    const Subscription opening = _panelService->PanelOpened().Subscribe([&opened](PanelName panelName) {
        if (panelName == PanelName::BlackjackRulesPanel)
            opened.Complete();
    });
    co_await opened.Wait(token);
}

}
