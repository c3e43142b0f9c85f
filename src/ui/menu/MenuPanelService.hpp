#pragma once

#include "engine/base/Registry.hpp"
#include "engine/config/Config.hpp"
#include "engine/scopes/Inject.hpp"
#include "ui/IMenuPanelService.hpp"
#include "ui/menu/MenuPanelButtonsConfig.hpp"

namespace Ui {

class MenuPanelService final : public engine::Object, public IMenuPanelService {
public:
    engine::Task<> Warmup(engine::CancellationToken cts) override;
    engine::Ref<Foundation::Actor> Spawn(MenuPanelButtonType type, engine::SceneObject& root) override;
    engine::Subscription Add(MenuPanelButtonType menuPanelButtonType, engine::TemplateHandle buttonTemplate,
                             engine::Scope& container) override;
    std::vector<MenuPanelButtonType> GetAvailableButtons() const override;

private:
    struct MenuButtonSetup {
        engine::TemplateHandle Template;
        engine::Ref<engine::Scope> Container;
    };

    engine::Config<MenuPanelButtonsConfig> _buttonsConfig;
    engine::Inject<engine::Scope> _container;
    engine::Registry<MenuPanelButtonType, MenuButtonSetup> _menuButtonSetups;
    engine::Subscriptions _ownButtons;
};

}
