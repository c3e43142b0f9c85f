#pragma once

#include "engine/templates/Templates.hpp"
#include "rewards/GiftType.hpp"
#include "rewards/RewardsPanelCurrencyViewType.hpp"
#include "rewards/SpawnType.hpp"
#include "rewards/reveal/RewardsPanel.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/PanelPresenter.hpp"

#include <functional>

namespace Rewards {

struct GiveoutLook {
    ::Rewards::SpawnType SpawnType{};
    ::Rewards::GiftType GiftType{};
    RewardsPanelCurrencyViewType CurrencyViewType{};
    // The player has just seen the rewards elsewhere.
    bool AreKnown = false;
    // In place of the panel's own title.
    engine::TemplateHandle Title;
};

// Knows how the next give-out is to look. A feature says so before it starts one:
//     _panelService->GetPanelPresenter<RewardsPanelPresenter>(PanelName::RewardsPanel)
//         .SetupGiveout(SpawnType::Chest, GiftType::Chest, RewardsPanelCurrencyViewType::Show);
//     co_await _giveoutRewardsService->PlayRewardsGiveout();
// Each give-out takes its look along, and leaves the usual one to those that follow.
class RewardsPanelPresenter final : public Ui::PanelPresenter<RewardsPanel> {
public:
    GiveoutLook Next;

    void SetupGiveout(::Rewards::SpawnType spawnType, ::Rewards::GiftType giftType,
                      RewardsPanelCurrencyViewType currencyViewType);
    void SetupTitle(engine::TemplateHandle title) { Next.Title = std::move(title); }

    GiveoutLook TakeLook() { return std::exchange(Next, {}); }
    // Of the give-out that runs.
    const GiveoutLook& Current() const { return _current; }
    void Use(GiveoutLook look) { _current = std::move(look); }
    void ResetGiveoutSettings() { _current = {}; }

    engine::Task<> Initialize() override;

    // What lies below can go unseen then; earlier, the table would flash up between the two.
    bool CoversScreen() const;
    // A window that has shown the rewards stays until this one covers it, or a give-out ends without one.
    engine::Task<> CoverOrEnd(engine::Task<> giveout);
    // The whole visit of such a window: when its player closes it, it gives. Without anything to give it is
    // left open, to close as others do. Ends with the give-out.
    engine::Task<> TakeOver(engine::Ref<Ui::PanelBase> window, std::function<engine::Task<>()> give);

private:
    GiveoutLook _current;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
