#include "features/magicnumber/MagicNumberWarmupEntity.hpp"

#include "balance/IGlobalBalanceService.hpp"
#include "features/globalevents/DefinitionData.hpp"
#include "features/magicnumber/MagicNumberEventPanel.hpp"
#include "features/magicnumber/MagicNumberTables.hpp"
#include "foundation/math/MathExtensions.hpp"
#include "presentation/sounds/ISoundsStorage.hpp"

namespace Features::MagicNumber {

using namespace engine;
using Global::PanelName;

Task<bool> MagicNumberWarmupEntity::WarmupGoogleSheets(CancellationToken) {
    const auto* rewards = _globalBalanceService->Get<MagicNumberRewardContainer>();
    const auto* allRules = _globalBalanceService->Get<MagicNumberRulesContainer>();
    const auto* coefficients = _globalBalanceService->Get<MagicNumberMaxPointNetworkContainer>();
    if (!rewards || !allRules || !coefficients)
        co_return false;
    _rewardData = rewards->Get(DefinitionData().BundleRewardType);
    const auto* rules = allRules->Get(DefinitionData().RulesType, DefinitionData().Number);
    const auto* kingdom = coefficients->Get(_biomeService->GetCurrentKingdomLevel());
    if (_rewardData.empty() || !rules || !kingdom)
        co_return false;
    const float points = kingdom->CoefficientMaxPoints * float(rules->MaxPoints);
    _maxPoints = int(Foundation::MathExtensions::RoundToEven(points));
    co_return true;
}

Task<bool> MagicNumberWarmupEntity::WarmupUI(CancellationToken) {
    co_await _run->AddPanel(PanelName::MagicNumberEventPanel, "templates/magicnumber/MagicNumberEventPanel");
    _run->Keep(_run->Container().Get<Presentation::ISoundsStorage>().Add(
        {Presentation::SoundsGroupName::MagicNumber,
         Config<Presentation::GroupSoundsConfig>("sounds/groups/MagicNumber")}));
    co_return true;
}

}
