#include "features/minislot/event/MiniSlotWarmupEntity.hpp"

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scene/SceneObject.hpp"
#include "features/minislot/rules/MiniSlotTables.hpp"
#include "presentation/sounds/GroupSoundsConfig.hpp"
#include "presentation/sounds/ISoundsStorage.hpp"

namespace Features::MiniSlot {

using namespace engine;

Task<bool> MiniSlotWarmupEntity::WarmupGoogleSheets(CancellationToken) {
    _tables = {_globalBalanceService->Get<MiniSlotMultipliersContainer>(),
               _globalBalanceService->Get<MiniSlotProbabilitiesDataContainer>(),
               _globalBalanceService->Get<MiniSlotRewardsDataContainer>()};
    co_return true;
}

Task<bool> MiniSlotWarmupEntity::WarmupUI(CancellationToken) {
    _run->Keep(_run->Container().Get<Presentation::ISoundsStorage>().Add(
        {Presentation::SoundsGroupName::MiniSlotGameMode,
         Config<Presentation::GroupSoundsConfig>("sounds/groups/MiniSlotGameMode")}));
    co_return true;
}

}
