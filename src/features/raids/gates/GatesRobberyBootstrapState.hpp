#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "boot/camera/ICameraService.hpp"
#include "boot/modes/SceneService.hpp"
#include "engine/config/Config.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "features/raids/IFakePlayersService.hpp"
#include "features/raids/gates/GatesRobberyGameSceneComponentsProvider.hpp"
#include "features/raids/raid/Raid.hpp"
#include "features/raids/raid/RaidState.hpp"
#include "features/raids/scenarios/GatesRobberyScenariosConfiguration.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::Raids {

// Puts the player before the wall of his victim.
class GatesRobberyBootstrapState final : public RaidState {
public:
    // What a robbery brings as the table has decided it, before the bet.
    static std::int64_t CoinsOf(engine::Scope& table);
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    struct Robbery {
        const Balance::GatesRobberyRewardData& Row;
        float Percent;             // that the table has predicted
        std::int64_t Money;        // behind the wall
        std::vector<float> Shares; // of it, at the gates that pay
    };
    static Robbery DecidedBy(engine::Scope& table);
    void Prepare();

    engine::Config<GatesRobberyDataConfiguration> _config;
    engine::Inject<Boot::ISceneService<GatesRobberyGameSceneComponentsProvider>> _sceneService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Boot::ICameraService> _cameraService;
    engine::Inject<IFakePlayersService> _fakePlayersService;
    engine::Inject<GatesRobberyDataService> _dataService;
    engine::Inject<Raid> _raid;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
