#pragma once

#include "boot/IGameModesService.hpp"
#include "features/competitions/tournament/TournamentService.hpp"
#include "foundation/states/StateMachine.hpp"

namespace Features::Competitions {

// What the running tournament adds to a mode, between its end and its result.
class TournamentPointsState : public Foundation::State {
protected:
    // So many for each unit of the bet.
    void AddPoints(int points);
    engine::Inject<TournamentService> _tournamentService;

private:
    engine::Inject<Boot::IGameModesService> _gameModesService;
};

}
