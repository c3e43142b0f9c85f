#pragma once

#include "engine/reflection/Describe.hpp"
#include "engine/time/DateTime.hpp"

#include <span>

namespace Tools {

struct SimulatedPlaySettings {
    std::uint64_t Seed = 1;
    // Outages, lost answers and refusals on the line to the server.
    bool HasTroubles = true;
    // Of a game that is played in one go, without any events. It ends when the energy is gone.
    int StartEnergy = 100'000;

    // Or of somebody who comes back on so many days. He lives by the energy that the game gives him, meets
    // the events of each date and visits the modes that they open.
    int Days = 0;
    engine::DateTime From{2027, 1, 4};
    int Visits = 1;     // a day
    int Hands = 0;      // a visit; 0 plays until the energy is gone
    int Bet = 1;        // or the highest one below it that he is offered
    double Dollars = 0; // a day, for energy
};
BOOST_DESCRIBE_STRUCT(SimulatedPlaySettings, (),
                      (Seed, HasTroubles, StartEnergy, Days, From, Visits, Hands, Bet, Dollars))

// "Days=30", "Bet=100" and so on. Raises std::invalid_argument for what is no setting.
SimulatedPlaySettings ReadSettings(std::span<char*> words);

}
