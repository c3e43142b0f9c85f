#pragma once

#include "boot/IGameModesService.hpp"
#include "features/boosters/BoosterPanels.hpp"
#include "features/boosters/BoosterTypeContainer.hpp"
#include "features/boosters/BuildersRushPanel.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Boosters {

class BuildersRushPanelPresenter final : public BoosterPanelPresenter<BuildersRushPanel> {
public:
    engine::Task<> Initialize() override;

private:
    void MoveToBuildMeta();

    engine::Inject<BuildersRushTypeData> _buildersRushData;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
