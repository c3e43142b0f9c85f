#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "savesystem/IPlayerSaveLoadService.hpp"
#include "tools/debug/DebugSection.hpp"
#include "tools/debug/ProgressReset.hpp"
#include "tools/logsharing/SharedLog.hpp"

namespace Tools {

// Lets testers begin again, and says with what.
class StartTab final : public engine::Object, public IDebugTab {
public:
    std::vector<DebugSection> Sections() override { return {Restarts(), Balance(), Tutorials(), Log()}; }

private:
    DebugSection Restarts();
    DebugSection Balance();
    DebugSection Tutorials();
    DebugSection Log();
    engine::Task<> Restart();
    engine::Task<> ResetAll();
    engine::Task<> ChooseBalance(int version);
    engine::Task<> SendLog();

    engine::Inject<Boot::IGameRestart> _gameRestart;
    engine::Inject<SharedLog> _log;
    engine::Inject<ProgressReset> _progressReset;
    engine::Inject<::Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<SaveSystem::IPlayerSaveLoadService> _playerSaveLoadService;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
