#pragma once

#include "engine/config/Config.hpp"
#include "features/kingdom/build/BuildMetaConfig.hpp"
#include "foundation/states/StateMachine.hpp"
#include "ui/panels/IPanelStorage.hpp"

namespace Features::Kingdom {

// Readies the building site, once, while the game is loading.
class BuildMetaLazyInitializationState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Config<BuildMetaConfig> _config;
    engine::Subscriptions _panels;
    engine::Inject<engine::Scope> _container;
    engine::Inject<Ui::IPanelStorage> _panelStorage;
};

}
