#pragma once

#include "boot/IGameModesService.hpp"
#include "features/competitions/tournament/TournamentService.hpp"
#include "features/hunt/IRoyalHuntIncreaseTournamentPointsState.hpp"
#include "features/raids/IRaidSteps.hpp"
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

class BiomeAttackIncreaseTournamentPointsState final : public TournamentPointsState,
                                                       public Raids::IRaidPointsStep {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

class GatesRobberyIncreaseTournamentPointsState final : public TournamentPointsState,
                                                        public Raids::IRaidPointsStep {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

class RoyalHuntIncreaseTournamentPointsState final : public TournamentPointsState,
                                                     public Hunt::IRoyalHuntIncreaseTournamentPointsState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
