#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "savesystem/IPlayerSaveLoadService.hpp"
#include "tools/debug/DebugSection.hpp"
#include "tools/debug/ProgressReset.hpp"

namespace Tools {

// Lets testers begin again, and says with what.
class StartTab final : public engine::Object, public IDebugTab {
public:
    std::vector<DebugSection> Sections() override { return {Restarts(), Balance(), Tutorials()}; }

private:
    DebugSection Restarts();
    DebugSection Balance();
    DebugSection Tutorials();
    engine::Task<> Restart();
    engine::Task<> ResetAll();
    engine::Task<> ChooseBalance(int version);

    engine::Inject<Boot::IGameRestart> _gameRestart;
    engine::Inject<ProgressReset> _progressReset;
    engine::Inject<::Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<SaveSystem::IPlayerSaveLoadService> _playerSaveLoadService;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
