#pragma once

#include "backend/NakamaPoolRequests.hpp"
#include "boot/flow/IGameRestart.hpp"
#include "engine/ui/Input.hpp"
#include "features/blackjack/IBlackJackEventButtons.hpp"
#include "features/globalevents/IGlobalEventsRewardsService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"

namespace Features::GlobalEvents {

// The calendars are read at the start and reach a day ahead. A player who comes back to a game that he has
// left open for longer gets a new start as soon as his table rests and the server has all that he did. So he
// finds what each start brings: events and offers, the day's gift, energy, the bots' visits.
class LongSleep final : public engine::Object {
public:
    // From the start on.
    engine::Task<> Watch();

private:
    void BeginAnew();
    engine::Task<> BeginAnewAtRest();
    // Until nothing has happened for a moment; false when the player goes on for so many seconds.
    engine::Task<bool> WaitForRest(engine::CancellationToken token, double patience);

    engine::Inject<engine::Scope> _project;
    engine::Inject<engine::Input> _input;
    engine::Inject<IGlobalEventsRewardsService> _globalEventsRewardsService;
    engine::Inject<BlackJack::IBlackJackEventButtons> _table;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<BackEnd::NakamaPoolRequests> _requests;
    engine::Inject<Boot::IGameRestart> _gameRestart;
};

}
