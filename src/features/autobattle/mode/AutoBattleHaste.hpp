#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IDeckClickController.hpp"

namespace Features::AutoBattle {

// Lets a turn pass faster for a player who taps the deck while it is shown.
class AutoBattleHaste final : public engine::Object, public engine::IDisposable {
public:
    void Begin();
    void End();
    void Dispose() override { End(); }

private:
    double _usualSpeed = 0; // none while no turn is shown
    engine::Subscription _taps;
    engine::Inject<BlackJack::IDeckClickController> _deckClickController;
};

}
