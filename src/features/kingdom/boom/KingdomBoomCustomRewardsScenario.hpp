#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "features/kingdom/boom/KingdomBoomService.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Kingdom {

// Shows the prize at the table and ends the event. It is claimed before anything moves.
class KingdomBoomCustomRewardsScenario final : public engine::Object,
                                               public BlackJack::IBlackJackCustomRewardsScenario {
public:
    bool CanBePlayed() override { return _service->IsWon(); }
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    engine::Task<> Celebrate(engine::CancellationToken token);
    engine::Task<> Pump(engine::Ref<Foundation::Actor> button, engine::CancellationToken token);

    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<KingdomBoomService> _service;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
