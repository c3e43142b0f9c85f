#pragma once

#include "boot/IAnalyticService.hpp"
#include "boot/IGameModesService.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/eventbar/EventBarRewardsService.hpp"
#include "features/eventbar/EventBarService.hpp"
#include "features/eventbar/EventBarWarmupEntity.hpp"
#include "features/eventbar/IEventBarRuntimeService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "tools/api/IGameSimulator.hpp"
#include "ui/components/Haste.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::EventBar {

class EventPointsBarRewardsMonoComponent;

// Fills the bar after a hand with hearts, and gives out the steps that it has reached.
class BlackJackEventRewardsScenario final : public engine::Object,
                                            public BlackJack::IBlackJackCustomRewardsScenario {
public:
    // After a hand with hearts, and for a step whose claim the end of the game has cut off.
    bool CanBePlayed() override {
        return _eventBarRuntimeService->HasHearts() || _eventBarRewardsService->CanGetReward();
    }
    // Its hearts land beside the coins, but the prize of a step has a window.
    bool NeedsQuietTable() override { return _eventBarRewardsService->CanGetReward(); }
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    engine::Task<> FillBar();
    engine::Task<> CheckRewards(engine::CancellationToken token);
    // All that are reached, for a player in a hurry too.
    engine::Task<> ClimbSteps(engine::CancellationToken token);
    void ClaimStep();
    engine::Task<> ShowNextStep(engine::CancellationToken token);
    // None while the table isn't on the screen.
    template <class Part>
    engine::Ref<Part> Bar() const;
    // Shorter when another step follows.
    float Duration(bool isFollowed) const;
    void PlaySound(Presentation::AudioClipName clip) const;

    engine::Inject<IEventBarRuntimeService> _eventBarRuntimeService;
    engine::Inject<EventBarWarmupEntity> _warmup;
    engine::Inject<EventBarService> _eventBarService;
    engine::Inject<EventBarRewardsService> _eventBarRewardsService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Ui::Haste> _haste;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
};

}
