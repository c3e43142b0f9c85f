#pragma once

#include "engine/templates/Templates.hpp"
#include "rewards/GiftType.hpp"
#include "rewards/RewardsPanelCurrencyViewType.hpp"
#include "rewards/SpawnType.hpp"
#include "rewards/reveal/RewardsPanel.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Rewards {

// Knows how the next give-out is to look. A feature says so before it starts one:
//     _panelService->GetPanelPresenter<RewardsPanelPresenter>(PanelName::RewardsPanel)
//         .SetupGiveout(SpawnType::Chest, GiftType::Chest, RewardsPanelCurrencyViewType::Show);
//     co_await _giveoutRewardsService->PlayRewardsGiveout();
// Each give-out puts the usual look back when it ends.
class RewardsPanelPresenter final : public Ui::PanelPresenter<RewardsPanel> {
public:
    ::Rewards::SpawnType SpawnType{};
    ::Rewards::GiftType GiftType{};
    RewardsPanelCurrencyViewType CurrencyViewType{};
    // The player has just seen the rewards elsewhere.
    bool AreKnown = false;

    void SetupGiveout(::Rewards::SpawnType spawnType, ::Rewards::GiftType giftType,
                      RewardsPanelCurrencyViewType currencyViewType);
    void ResetGiveoutSettings();
    // In place of the panel's own title.
    void SetupTitle(engine::TemplateHandle title) { _titleToShow = std::move(title); }

    engine::Task<> Initialize() override;

private:
    engine::TemplateHandle _titleToShow;
};

}
