#pragma once

#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Plinko {

// The next give-out shows what the balls have won.
inline void SetupGiveout(Ui::IPanelService& panelService) {
    using namespace Rewards;
    auto& presenter = panelService.GetPanelPresenter<RewardsPanelPresenter>(Global::PanelName::RewardsPanel);
    presenter.SetupTitle(engine::TemplateHandle("plinko/RewardsTitle"));
    presenter.SetupGiveout(SpawnType::Default, GiftType::None, RewardsPanelCurrencyViewType::Show);
}

}
