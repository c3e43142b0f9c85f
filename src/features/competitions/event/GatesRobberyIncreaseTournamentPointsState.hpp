#pragma once

#include "features/competitions/event/TournamentPointsState.hpp"
#include "features/raids/IRaidSteps.hpp"

namespace Features::Competitions {

class GatesRobberyIncreaseTournamentPointsState final : public TournamentPointsState,
                                                        public Raids::IRaidPointsStep {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
