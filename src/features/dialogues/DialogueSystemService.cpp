#include "features/dialogues/DialogueSystemService.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "features/dialogues/DialoguePanel.hpp"
#include "features/dialogues/DialoguePanelAnimations.hpp"
#include "features/dialogues/DialoguePanelPresenter.hpp"
#include "features/dialogues/EmptyDialogueSystem.hpp"
#include "logging/Log.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Dialogues {

using namespace engine;
using Global::PanelName;
using Presentation::StageId;

Task<> DialogueSystemService::PlayDialogue(std::string key) {
    _panelService->GetPanelPresenter<DialoguePanelPresenter>(PanelName::DialoguePanel)
        .SetupDialogue(_config->Dialogues.at(key));
    const auto presenter = co_await _panelService->OpenPanelWithPresenterHidden<DialoguePanelPresenter>(
        PanelName::DialoguePanel);
    co_await presenter->Show();
    co_await presenter->Play();
}

Task<> DialogueSystemService::PlayTutorialDialogue(StageId stageId) {
    co_await PlayTutorialDialogueWithoutHide(stageId);
    co_await CancelDialogue();
}

Task<> DialogueSystemService::PlayTutorialDialogueWithoutHide(StageId stageId) {
    const auto key = _config->TutorialDialogueKeys.find(stageId);
    if (key != _config->TutorialDialogueKeys.end())
        return PlayDialogue(key->second);
    Log::Tutorial::Error("Cant find tutorial dialogue key for {}", NameOf(stageId));
    return {};
}

Task<> DialogueSystemService::CancelDialogue() {
    return _panelService->HidePanelWithAnimation(PanelName::DialoguePanel);
}
void DialogueSystemService::ForceCancelDialogue() { _panelService->HidePanelForce(PanelName::DialoguePanel); }

void InstallDialogues(Scope& scope) {
    if (Config<DialogueSystemConfig>()->IsOn)
        scope.Bind<DialogueSystemService, IDialogueSystemService>();
    else
        scope.Bind<EmptyDialogueSystem, IDialogueSystemService>();
}

void AddDialoguePanel() {
    ComponentTypes::Add<DialoguePanelAnimations>();
    Ui::PanelPresenterTypes::Add<DialoguePanelPresenter>(PanelName::DialoguePanel);
}

}
