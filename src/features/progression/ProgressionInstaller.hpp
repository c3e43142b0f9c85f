#pragma once

#include "engine/scopes/Scope.hpp"

namespace Features::Progression {

// Binds the kingdom's advancement and the quest hub, and adds their tables. Once started, when the wallet is
// there: IKingdomAdvancementDataService::Initialize, then IKingdomAdvancementService::Initialize.
void InstallProgression(engine::Scope& scope);

}
