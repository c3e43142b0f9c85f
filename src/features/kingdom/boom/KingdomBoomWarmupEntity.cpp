#include "features/kingdom/boom/KingdomBoomWarmupEntity.hpp"

#include "engine/config/Config.hpp"
#include "features/kingdom/boom/KingdomBoomPanel.hpp"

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
    _run->AddSounds(Presentation::SoundsGroupName::KingdomBoom);
    co_return true;
}

}
