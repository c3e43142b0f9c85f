#include "features/competitions/panel/CompetitionGiveout.hpp"

#include "rewards/reveal/RewardsPanelPresenter.hpp"

namespace Features::Competitions {

using namespace engine;

Task<> CompetitionGiveout::Play(TemplateHandle title) {
    if (!_giveoutRewardsService->RewardsExist())
        co_return;
    _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel)
        .SetupTitle(std::move(title));
    co_await _giveoutRewardsService->PlayRewardsGiveout();
}

Task<> CompetitionGiveout::PlaySoon(TemplateHandle title) {
    if (_giveoutRewardsService->RewardsExist())
        co_await _globalEventsRewardsService->ApplyGiveoutLogic([this, title] { return Play(title); });
}

}
