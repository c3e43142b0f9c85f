#pragma once

#include "features/kingdom/build/BuildMetaGamePanelPresenter.hpp"
#include "features/kingdom/build/BuildMetaRuntimeService.hpp"
#include "features/progression/IKingdomAdvancementService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Kingdom {

// Clears the way for a card that the player's crowns have claimed.
class BuildMetaKingdomAdvancementScenario final : public engine::Object {
public:
    engine::Task<> Play(Progression::KingdomAdvancementCardData card);

private:
    engine::Inject<BuildMetaRuntimeService> _runtimeService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Progression::IKingdomAdvancementService> _advancementService;
};

}
