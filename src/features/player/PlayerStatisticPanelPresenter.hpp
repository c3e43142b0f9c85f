#pragma once

#include "engine/config/Config.hpp"
#include "features/player/IPlayerStatisticRuntimeDataService.hpp"
#include "features/player/PlayerStatisticConfiguration.hpp"
#include "features/player/PlayerStatisticPanel.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::Player {

// "1d 1h", by the two largest units.
std::string PlayTimeText(std::int64_t seconds);

class PlayerStatisticPanelPresenter final : public Ui::PanelPresenter<PlayerStatisticPanel> {
public:
    engine::Task<> Initialize() override;

private:
    void CreateRow(PlayerStatisticType type);

    engine::Config<PlayerStatisticConfiguration> _configuration;
    engine::Inject<IPlayerStatisticRuntimeDataService> _runtimeDataService;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
};

}
