#include "tools/simulator/run/SimulatorCommand.hpp"

#include "foundation/files/Data.hpp"
#include "tools/api/IGameSimulator.hpp"

namespace Tools {

void AddSimulatorCommand(Driving::Driver& driver, Cardkeep::Game& game) {
    driver.Add(
        "simulate: lets the game play by itself, after \"setting debug_enabled 1\"; the player's progress is "
        "overwritten",
        [&game](Driving::Driver::Words) {
            engine::Session& session = game.Running();
            const engine::Task<> simulation = session.GetScope().Get<IGameSimulator>().Simulate();
            constexpr double longestRun = 24 * 60 * 60;
            if (!session.Loop().RunUntil([&] { return simulation.IsFinished(); }, longestRun))
                throw Driving::DriveError("the simulation does not end");
            simulation.Result();
            return "the log is in " + Foundation::Data::FileDataPath().string();
        });
}

}
