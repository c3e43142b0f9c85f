/*
 * Declares the presenter that turns attack records into rows and fits the panel to their number.
 * Initialize() does both for the stored news and subscribes to what is added later.
 */
#pragma once

#include "engine/config/Config.hpp"
#include "features/raids/IBotsNewsNotifierService.hpp"
#include "features/raids/IBotsNewsService.hpp"
#include "features/raids/news/BotsNewsFactoryConfig.hpp"
#include "features/raids/news/BotsNewsPanel.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Raids {

class BotsNewsPanelPresenter final : public Ui::PanelPresenter<BotsNewsPanel> {
public:
    engine::Task<> Initialize() override;

private:
    // Adds one row and leaves the roots and the window alone, so ShowRoots() must be called after
    // it.
    void Spawn(const BotsNewsData& news);
    // The window is as high as its rows.
    void ShowRoots();

    engine::Config<BotsNewsFactoryConfig> _config;
    engine::Inject<IBotsNewsService> _botsNewsService;
    engine::Inject<IBotsNewsNotifierService> _botsNewsNotifier;
};

}
