#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/config/Config.hpp"
#include "features/raids/attack/BiomeAttackConfig.hpp"
#include "features/raids/attack/BiomeAttackRevengePanel.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/PanelPresenter.hpp"

#include <memory>

namespace Features::Raids {

struct FakeAttackSetup;

class BiomeAttackRevengePanelPresenter final : public Ui::PanelPresenter<BiomeAttackRevengePanel> {
public:
    engine::Task<> Initialize() override;

private:
    void FitWindow(int players);
    void Spawn(const std::shared_ptr<FakeAttackSetup>& setup);
    void OnChangePlayerClick(std::shared_ptr<FakeAttackSetup> setup);

    bool _isChosen = false;
    engine::Config<BiomeAttackConfig> _config;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
