#include "features/autobattle/panels/AutoBattleFightPanelPresenter.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleFightPanelPresenter::Initialize() {
    ShowLevel();
    SetExitEnabled(false);
    return {};
}

void AutoBattleFightPanelPresenter::ShowLevel() {
    if (Panel())
        Panel()->ProgressLevel->Show(_saveLoadService->Battle().LevelIndex, int(_levels->Levels.size()));
}

void AutoBattleFightPanelPresenter::SetExitEnabled(bool isEnabled) {
    if (Panel())
        Panel()->ExitButton->SetInteractable(isEnabled);
}

}
