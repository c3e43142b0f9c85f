#include "features/competitions/panel/CompetitionGiveout.hpp"

#include "rewards/reveal/RewardsPanelPresenter.hpp"

namespace Features::Competitions {

using namespace engine;

Task<> CompetitionGiveout::Play(TemplateHandle title, bool areKnown) {
    if (!_giveoutRewardsService->RewardsExist())
        co_return;
    auto& window =
        _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel);
    window.SetupTitle(std::move(title));
    window.Next.AreKnown = areKnown;
    co_await _giveoutRewardsService->PlayRewardsGiveout();
}

Task<> CompetitionGiveout::PlaySoon(TemplateHandle title, bool areKnown) {
    if (_giveoutRewardsService->RewardsExist())
        co_await _globalEventsRewardsService->ApplyGiveoutLogic(
            [this, title, areKnown] { return Play(title, areKnown); });
}

}
