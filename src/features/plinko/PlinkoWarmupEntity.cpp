#include "features/plinko/PlinkoWarmupEntity.hpp"

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scene/SceneObject.hpp"
#include "ui/panels/PanelName.hpp"

namespace Features::Plinko {

using namespace engine;

Task<bool> PlinkoWarmupEntity::WarmupGoogleSheets(CancellationToken) {
    _tables = {_globalBalanceService->Get<PlinkoMultipliersContainer>(),
               _globalBalanceService->Get<PlinkoTicketsContainer>(),
               _globalBalanceService->Get<PlinkoProgressContainer>(),
               _globalBalanceService->Get<PlinkoBoostContainer>(),
               _globalBalanceService->Get<PlinkoBoostRewardContainer>()};
    co_return true;
}

Task<bool> PlinkoWarmupEntity::WarmupUI(CancellationToken) {
    _run->AddSounds(Presentation::SoundsGroupName::PlinkoEventMode);
    co_await _run->AddPanel(Global::PanelName::PlinkoShopPanel, "templates/shop/PlinkoShopPanel");
    co_return true;
}

}
