#include "features/raids/attack/BiomeAttackRevengePanelPresenter.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/ui/Button.hpp"
#include "features/raids/attack/BiomeAttackPlayersSelectionService.hpp"
#include "features/raids/attack/BiomeAttackReloadState.hpp"
#include "foundation/text/PlayerNameConverter.hpp"
#include "ui/components/VisualUIPlayerMonoComponent.hpp"

namespace Features::Raids {

using namespace engine;
using Foundation::PlayerNameConverter;

Task<> BiomeAttackRevengePanelPresenter::Initialize() {
    _isChosen = false;
    const auto& setups =
        _gameModesService->BiomeAttack()->Resolve<IBiomeAttackPlayersSelectionService>()->FakeAttacks();
    for (const auto& setup : setups)
        Spawn(setup);
    const bool hasAttackers = setups.size() > 1; // beside the stranger
    Panel()->Words->SetText(hasAttackers ? "They attacked your kingdom" : "Nobody to pay back");
    FitWindow(int(setups.size()));
    return {};
}

void BiomeAttackRevengePanelPresenter::FitWindow(int players) {
    constexpr int inRow = 3;
    constexpr float frame = 296, rowHeight = 412;
    const int rows = (players + inRow - 1) / inRow;
    Panel()->Window->SetSize({Panel()->Window->Size().x, frame + rowHeight * float(rows)});
}

void BiomeAttackRevengePanelPresenter::Spawn(const std::shared_ptr<FakeAttackSetup>& setup) {
    auto& selection = *_gameModesService->BiomeAttack()->Resolve<IBiomeAttackPlayersSelectionService>();
    const bool isCurrent = setup == selection.CurrentEnemy(), isRandom = setup == selection.RandomEnemy();
    const TemplateHandle& look = isCurrent  ? _config->RevengePlayerViewSelected
                                 : isRandom ? _config->RevengePlayerViewRandom
                                            : _config->RevengePlayerViewChange;
    SceneObject& view = look.Instantiate(*Panel()->RevengeRoot);
    if (isRandom)
        view.SetSiblingIndex(0);
    if (setup->ShowView) {
        FakePlayer shown = setup->FakeEnemy;
        shown.Name = PlayerNameConverter::FormatName(shown.Name, int(shown.Name.size())); // in full
        view.GetInChildren<Ui::VisualUIPlayerMonoComponent>()->Init(&shown);
    }
    if (!isCurrent)
        _subscriptions +=
            view.GetInChildren<Button>()->Clicked.Subscribe([this, setup] { OnChangePlayerClick(setup); });
}

void BiomeAttackRevengePanelPresenter::OnChangePlayerClick(std::shared_ptr<FakeAttackSetup> setup) {
    if (std::exchange(_isChosen, true))
        return;
    _panelService->HidePanelWithAnimation(Global::PanelName::BiomeAttackRevengePanel);
    const auto& machine = _gameModesService->BiomeAttack();
    machine->Resolve<IBiomeAttackPlayersSelectionService>()->ChangeCurrentEnemy(std::move(setup));
    machine->EnterState<BiomeAttackReloadState>();
}

}
