#include "features/competitions/event/BlackJackTournamentRewardsScenario.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "features/competitions/panel/TournamentVisualConfig.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "ui/panels/PanelAnimationsMonoComponent.hpp"

namespace Features::Competitions {

using namespace engine;

Task<> BlackJackTournamentRewardsScenario::Apply(CancellationToken token) {
    _payout->ForgetUnplayed(); // or whatever else waits would come under their title
    for (const std::string& run : _payout->EndedRuns())
        co_await Foundation::Tolerate<Log::Tournament>(
            "The end of " + run + " is not shown:", Pay(run, token), token);
    _scenarioService.Remove(GlobalEvents::ContentType::TournamentRewards);
}

Task<> BlackJackTournamentRewardsScenario::Pay(std::string runId, CancellationToken token) {
    const TournamentSaveData* run = _runs->Find(runId);
    if (!run)
        co_return;
    const auto look = TournamentVisualConfig::Of(run->Context);
    const bool wasPaid = run->IsPaid; // the player has left the table before he saw his place
    co_await While([this] { return _giveoutRewardsService->GiveoutInProgress(); }, token);
    if (!wasPaid) // what the stars have earned until now comes first
        co_await _giveout->Play(look->RewardsTitle);
    auto result = _payout->Pay(runId);
    if (!result)
        co_return;
    const AtEnd remove([this] {
        if (_endPanel)
            _endPanel->Holder().Destroy();
    });
    // One whose dress no longer exists is over as well.
    co_await Foundation::Tolerate<Log::Tournament>("The place in " + runId + " is not shown:",
                                                   Show(std::move(*result), token));
    _payout->Forget(runId);
    constexpr bool areKnown = true;
    const Task<> giveout = _giveout->Play(look->RewardsTitle, areKnown);
    co_await _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel)
        .CoverOrEnd(giveout);
    if (_endPanel)
        co_await _endPanel->Get<Ui::PanelAnimationsMonoComponent>()->Hide();
    co_await giveout;
}

Task<> BlackJackTournamentRewardsScenario::Show(TournamentResult result, CancellationToken token) {
    _endPanel =
        &TournamentVisualConfig::Of(result.Run.Context)
             ->EndPanel.Instantiate<TournamentEndPanel>(_uiFactory->GetRootFor(Global::PanelLocation::PopUp));
    auto& animations = *_endPanel->Get<Ui::PanelAnimationsMonoComponent>();
    animations.ForceHide();
    animations.Show();
    co_await _endPanel->Play(std::move(result), token);
}

}
