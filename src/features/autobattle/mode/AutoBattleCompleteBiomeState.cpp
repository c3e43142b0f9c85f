#include "features/autobattle/mode/AutoBattleCompleteBiomeState.hpp"

#include "rewards/reveal/RewardsPanelPresenter.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleCompleteBiomeState::Enter(CancellationToken) {
    _autoRollService->AutoRollEnabled().SetValue(false);
    const bool areSwordsLeft = _wallet->FoldCurrency > 0;
    _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel)
        .SetupTitle(
            TemplateHandle(areSwordsLeft ? "autobattle/LastRewardsTitle" : "autobattle/RewardsTitle"));
    _run->Deactivate(); // goes on when this state's scene is gone
    return {};
}

}
