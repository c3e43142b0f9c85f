#include "features/magicnumber/MagicNumberWarmupEntity.hpp"

#include "balance/IGlobalBalanceService.hpp"
#include "features/globalevents/DefinitionData.hpp"
#include "features/magicnumber/MagicNumberEventPanel.hpp"
#include "features/magicnumber/MagicNumberTables.hpp"
#include "foundation/math/MathExtensions.hpp"

namespace Features::MagicNumber {

using namespace engine;
using Global::PanelName;

Task<bool> MagicNumberWarmupEntity::WarmupGoogleSheets(CancellationToken) {
    using Balance::TableOf;
    _rewardData =
        TableOf<MagicNumberRewardContainer>(*_globalBalanceService).Get(DefinitionData().BundleRewardType);
    const auto* rules = TableOf<MagicNumberRulesContainer>(*_globalBalanceService)
                            .Get(DefinitionData().RulesType, DefinitionData().Number);
    if (_rewardData.empty() || !rules)
        co_return false;
    const auto& kingdom = TableOf<MagicNumberMaxPointNetworkContainer>(*_globalBalanceService)
                              .Get(_biomeService->GetCurrentKingdomLevel());
    const float points = kingdom.CoefficientMaxPoints * float(rules->MaxPoints);
    _maxPoints = int(Foundation::MathExtensions::RoundToEven(points));
    co_return true;
}

Task<bool> MagicNumberWarmupEntity::WarmupUI(CancellationToken) {
    co_await _run->AddPanel(PanelName::MagicNumberEventPanel, "templates/magicnumber/MagicNumberEventPanel");
    _run->AddSounds(Presentation::SoundsGroupName::MagicNumber);
    co_return true;
}

}
