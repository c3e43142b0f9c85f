/*
 * Adds a command that starts the simulator in the running session and turns the session's loop
 * until it is finished. The command keeps a reference to the game, which must therefore outlive
 * it.
 */
#include "tools/simulator/run/SimulatorCommand.hpp"

#include "foundation/files/Data.hpp"
#include "tools/api/IGameSimulator.hpp"

namespace Tools {

void AddSimulatorCommand(Driving::Driver& driver, Cardkeep::Game& game) {
    driver.Add("simulate [SECONDS]: lets the game play by itself, after \"setting debug_enabled 1\", until "
               "its energy is "
               "gone or the time has passed; the player's progress is overwritten",
               [&game](Driving::Driver::Words words) {
                   engine::Session& session = game.Running();
                   // The task is held here until its end, as both waits below ask it whether it is
                   // finished.
                   const engine::Task<> simulation = session.GetScope().Get<IGameSimulator>().Simulate();
                   const auto isFinished = [&] { return simulation.IsFinished(); };
                   constexpr double longestRun = 24 * 60 * 60;
                   const double seconds = words.empty() ? longestRun : Driving::NumberIn<double>(words[0]);
                   // Running out of time is no failure: the simulation is told to end and gets a
                   // second wait to do so. Only when that fails too is an error raised.
                   if (!session.Loop().RunUntil(isFinished, seconds))
                       session.GetScope().Get<IGameSimulator>().ForceEndSimulation();
                   if (!session.Loop().RunUntil(isFinished))
                       throw Driving::DriveError("the simulation does not end");
                   simulation.Result();
                   return "the log is in " + Foundation::Data::FileDataPath().string();
               });
}

}
