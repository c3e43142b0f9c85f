#pragma once

#include "engine/templates/Templates.hpp"
#include "features/globalevents/IGlobalEventsRewardsService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"

namespace Features::Competitions {

// Gives out what was won, under the competition's title.
class CompetitionGiveout final : public engine::Object {
public:
    // Nothing happens when nothing was won. The player may know the rewards from another window.
    engine::Task<> Play(engine::TemplateHandle title, bool areKnown = false);
    // Waits until the player closes a window that has shown the rewards.
    engine::Task<> TakeOver(engine::Ref<Ui::PanelBase> window, engine::TemplateHandle title);
    // The same in the middle of a visit: the window comes back afterwards.
    engine::Task<> Interrupt(engine::Ref<Ui::PanelBase> window, engine::TemplateHandle title);
    // As soon as the table is quiet, such as for a window that has shown the rewards and closes now.
    engine::Task<> PlaySoon(engine::TemplateHandle title, bool areKnown = true);

private:
    Rewards::RewardsPanelPresenter& Window() const;

    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<GlobalEvents::IGlobalEventsRewardsService> _globalEventsRewardsService;
};

}
