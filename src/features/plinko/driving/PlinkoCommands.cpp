#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "driver/Driver.hpp"
#include "features/plinko/driving/PlinkoDrops.hpp"

namespace Features::Plinko {

using namespace engine;

void AddPlinkoCommands(Driving::Driver& driver, std::function<Scope&()> project) {
    driver.Add("drops [COUNT]: in the Plinko mode, where so many balls of each drop button would fall",
               [project = std::move(project)](Driving::Driver::Words words) {
                   const auto& mode = project().Get<Boot::IGameModesService>().Plinko();
                   if (!mode)
                       throw Driving::DriveError("The board isn't there");
                   const int count = words.empty() ? 1000 : Driving::NumberIn<int>(words[0]);
                   auto& board = mode->Resolve<Boot::ISceneService<PlinkoSceneGameComponentsProvider>>()
                                     ->GameSceneComponentsProvider();
                   std::string text;
                   for (int target = 0; target < int(board.Targets().size()); ++target)
                       text += fmt::format("button {}: {}\n", target + 1,
                                           PlinkoDrops::Try(board, *mode->Resolve<Markov::PlinkoChain>(),
                                                            *mode->Resolve<Markov::PlinkoProcessData>(),
                                                            target, count)
                                               .Text());
                   return text;
               });
}

}
