#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Kingdom {

// Pays the prize at the table, once, and ends the event.
class KingdomBoomCustomRewardsScenario final : public engine::Object,
                                               public BlackJack::IBlackJackCustomRewardsScenario {
public:
    KingdomBoomCustomRewardsScenario(Rewards::RewardsList rewards, std::string runId,
                                     GlobalEvents::GameContentEntity& run)
        : _rewards(std::move(rewards)),
          _runId(std::move(runId)),
          _run(run) {}

    bool CanBePlayed() override { return !_wasPlayed; }
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    // None when the event is over already.
    engine::Ref<Foundation::Actor> Button() const;
    engine::Task<> Celebrate(engine::Ref<Foundation::Actor> button, engine::CancellationToken token);
    engine::Task<> ConfirmClaim();

    const Rewards::RewardsList _rewards;
    const std::string _runId;
    engine::Ref<GlobalEvents::GameContentEntity> _run;
    bool _wasPlayed = false;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
