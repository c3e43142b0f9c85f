#pragma once

#include "features/blackjack/states/BlackJackDoubleShieldsState.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::BlackJack {

// The player's first ones.
class BlackJackDoubleShieldsTutorialState final : public BlackJackDoubleShieldsState {
    engine::Task<> Play(RewardPayloadData won, engine::CancellationToken token) override;

    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
