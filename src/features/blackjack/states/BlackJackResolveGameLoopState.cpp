#include "features/blackjack/states/BlackJackResolveGameLoopState.hpp"

#include "features/blackjack/states/BlackJackSimulationBeforeClickState.hpp"
#include "features/blackjack/states/BlackJackTutorialAutoRollState.hpp"
#include "features/blackjack/states/BlackJackTutorialCoreGameLoopState.hpp"
#include "features/blackjack/states/BlackJackTutorialNextDeckState.hpp"
#include "features/blackjack/states/BlackJackTutorialRulesState.hpp"

namespace Features::BlackJack {

using namespace engine;
using Presentation::StageId;
using Progression::KingdomAdvancementCardType;

bool BlackJackResolveGameLoopState::IsToBeTaught(StageId stageId) {
    return !_tutorialService->GetTutorialStage(stageId).IsCompleted;
}

Task<> BlackJackResolveGameLoopState::Enter(CancellationToken token) {
    _inputService->UnlockInput();
    if (IsToBeTaught(StageId::BlackJack))
        EnterNext<BlackJackTutorialCoreGameLoopState>(token);
    else if (IsToBeTaught(StageId::BlackJackRules))
        EnterNext<BlackJackTutorialRulesState>(token);
    else if (_contentOpener->IsContentOpened(KingdomAdvancementCardType::Auto_play) &&
             IsToBeTaught(StageId::BlackJackAutoRoll))
        EnterNext<BlackJackTutorialAutoRollState>(token);
    else if (_contentOpener->IsContentOpened(KingdomAdvancementCardType::Bet) &&
             !_autoRollService->AutoRollEnabled().Value() && IsToBeTaught(StageId::BlackJackNextDeck))
        EnterNext<BlackJackTutorialNextDeckState>(token);
    else
        EnterNext<BlackJackSimulationBeforeClickState>(token);
    return {};
}

}
