#include "tools/debug/screens/BlackJackConfigViewDebugMonoComponent.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "markov/blackjack/BlackJackMarkovChain.hpp"

namespace Tools {

void BlackJackConfigViewDebugMonoComponent::OnUpdate() {
    if (const auto& table = _gameModesService->BlackJack()) {
        const bool isImproved = table->Resolve<Markov::BlackJackMarkovChain>()->IsImproveActive();
        _text->SetText(std::string("Current chain: ") + (isImproved ? "IMPROVE" : "BASE"));
    }
}

}
