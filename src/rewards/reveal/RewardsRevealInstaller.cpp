#include "rewards/reveal/RewardsRevealInstaller.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "rewards/reveal/HurryOnTap.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "rewards/reveal/RewardsViewLayoutMonoComponent.hpp"
#include "rewards/reveal/RewardsViewTimerMonoComponent.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Rewards {

void InstallRewardsReveal(engine::Scope& scope) { scope.Bind<RewardsHaste>(); }

void AddRewardsReveal() {
    engine::ComponentTypes::Add<HurryOnTap, RewardsViewLayoutMonoComponent, RewardsViewTimerMonoComponent>();
    Ui::PanelPresenterTypes::Add<RewardsPanelPresenter>(Global::PanelName::RewardsPanel);
}

}
