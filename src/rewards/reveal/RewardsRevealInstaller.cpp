/*
 * Registers the two view components by type and ties the presenter to the RewardsPanel name, under
 * which the give-out states ask the panel service for it.
 */
#include "rewards/reveal/RewardsRevealInstaller.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "rewards/reveal/RewardsViewLayoutMonoComponent.hpp"
#include "rewards/reveal/RewardsViewTimerMonoComponent.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Rewards {

void AddRewardsReveal() {
    engine::ComponentTypes::Add<RewardsViewLayoutMonoComponent, RewardsViewTimerMonoComponent>();
    Ui::PanelPresenterTypes::Add<RewardsPanelPresenter>(Global::PanelName::RewardsPanel);
}

}
