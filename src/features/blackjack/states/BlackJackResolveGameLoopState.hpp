#pragma once

#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::BlackJack {

// A guided hand as long as there is something to teach, else an ordinary one. The bet is not taught while
// hands are drawn without taps.
class BlackJackResolveGameLoopState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    bool IsToBeTaught(Presentation::StageId stageId);

    engine::Inject<IBlackJackInputToUIService> _inputService;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
    engine::Inject<Progression::IKingdomAdvancementContentOpener> _contentOpener;
    engine::Inject<IAutoRollService> _autoRollService;
};

}
