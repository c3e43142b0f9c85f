#pragma once

#include "driver/Driver.hpp"
#include "game/Game.hpp"

namespace Tools {

// Adds the command "simulate": lets the running game play by itself.
void AddSimulatorCommand(Driving::Driver& driver, Cardkeep::Game& game);

}
