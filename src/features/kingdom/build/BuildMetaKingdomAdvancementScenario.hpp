#pragma once

#include "features/kingdom/IBuildMetaScenarioPool.hpp"
#include "features/kingdom/build/BuildMetaGamePanelPresenter.hpp"
#include "features/kingdom/build/BuildMetaRuntimeService.hpp"
#include "features/progression/IKingdomAdvancementService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::Kingdom {

// Clears the way for the cards that the player's crowns have claimed, here or on a visit that he has broken
// off.
class BuildMetaKingdomAdvancementScenario final : public engine::Object {
public:
    engine::Task<> Play();

private:
    engine::Inject<BuildMetaRuntimeService> _runtimeService;
    engine::Inject<IBuildMetaScenarioPool> _scenarioPool;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Progression::IKingdomAdvancementService> _advancementService;
    engine::Inject<Ui::ISinglePanelScenarioService> _windows;
};

}
