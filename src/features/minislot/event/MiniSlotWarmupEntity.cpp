#include "features/minislot/event/MiniSlotWarmupEntity.hpp"

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scene/SceneObject.hpp"
#include "features/minislot/rules/MiniSlotTables.hpp"

namespace Features::MiniSlot {

using namespace engine;

Task<bool> MiniSlotWarmupEntity::WarmupGoogleSheets(CancellationToken) {
    _tables = {_globalBalanceService->Get<MiniSlotMultipliersContainer>(),
               _globalBalanceService->Get<MiniSlotProbabilitiesDataContainer>(),
               _globalBalanceService->Get<MiniSlotRewardsDataContainer>()};
    co_return true;
}

Task<bool> MiniSlotWarmupEntity::WarmupUI(CancellationToken) {
    _run->AddSounds(Presentation::SoundsGroupName::MiniSlotGameMode);
    co_return true;
}

}
