#pragma once

#include "engine/config/Config.hpp"
#include "features/player/IPlayerService.hpp"
#include "features/player/PlayerChangeHandler.hpp"
#include "features/player/PlayerProfileChangerPanel.hpp"
#include "features/player/PlayerProfileIconsConfig.hpp"
#include "features/player/PlayerProfileSelectIconView.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Player {

class PlayerProfileChangerPresenter final : public Ui::PanelPresenter<PlayerProfileChangerPanel> {
public:
    engine::Task<> Initialize() override;
    engine::Task<> OnClosed() override;

private:
    void CreateIcon(int index);
    void ChooseIcon(int index);
    void UpdateAllSelects();
    void OnSaveButtonClick();
    engine::Task<> SaveAfter(engine::Task<> earlierSave);

    std::vector<engine::Ref<PlayerProfileSelectIconView>> _icons;
    engine::Task<> _saveTask;
    engine::Config<PlayerProfileIconsConfig> _playerProfileIconsConfig;
    engine::Inject<IPlayerService> _playerService;
    engine::Inject<PlayerChangeHandler> _playerChangeHandler;
};

}
