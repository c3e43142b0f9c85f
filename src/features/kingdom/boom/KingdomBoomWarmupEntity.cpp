#include "features/kingdom/boom/KingdomBoomWarmupEntity.hpp"

#include "engine/config/Config.hpp"
#include "features/kingdom/boom/KingdomBoomPanel.hpp"
#include "presentation/sounds/GroupSoundsConfig.hpp"
#include "presentation/sounds/ISoundsStorage.hpp"

namespace Features::Kingdom {

using namespace engine;
using Global::PanelName;

Task<bool> KingdomBoomWarmupEntity::WarmupGoogleSheets(CancellationToken) {
    _rewardsBundle = Balance::TableOf<KingdomBoomRewardBundlesContainer>(*_globalBalanceService)
                         .Get(DefinitionData().RewardsBundleId);
    co_return _rewardsBundle != nullptr;
}

Task<bool> KingdomBoomWarmupEntity::WarmupUI(CancellationToken) {
    co_await _run->AddPanel(PanelName::KingdomBoomPanel, "templates/kingdom/KingdomBoomPanel");
    _run->Keep(_run->Container().Get<Presentation::ISoundsStorage>().Add(
        {Presentation::SoundsGroupName::KingdomBoom,
         Config<Presentation::GroupSoundsConfig>("sounds/groups/KingdomBoom")}));
    co_return true;
}

}
