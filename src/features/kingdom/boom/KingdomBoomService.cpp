#include "features/kingdom/boom/KingdomBoomService.hpp"

#include "features/kingdom/boom/KingdomBoomCustomRewardsScenario.hpp"

#include <algorithm>
#include <numeric>

namespace Features::Kingdom {

using namespace engine;
using Rewards::SharedReward;

Task<> KingdomBoomService::Initialize(KingdomBoomRewardBundlesData bundle, std::string id) {
    CreateRewards(bundle);
    if (_data.Id == id)
        co_return;
    _data = {.Id = std::move(id), .Kingdom = _biomeService->GetCurrentKingdomLevel()};
    co_await _saveLoadService->Save();
}

void KingdomBoomService::CreateRewards(const KingdomBoomRewardBundlesData& bundle) {
    _rewards.clear();
    for (const auto& [type, value] :
         {std::pair(bundle.Type_1, bundle.Value_1), std::pair(bundle.Type_2, bundle.Value_2),
          std::pair(bundle.Type_3, bundle.Value_3)})
        if (type != Rewards::MainRewardType::None)
            if (SharedReward reward = _rewardFactory->CreateReward(type, value))
                _rewards.push_back(std::move(reward));
    _biomeMultiplierService->MultiplyGameRewards(_rewards);
    MergeMoney();
}

void KingdomBoomService::MergeMoney() {
    const auto isMoney = [](const SharedReward& reward) {
        return std::dynamic_pointer_cast<Rewards::MoneyReward>(reward) != nullptr;
    };
    if (std::ranges::count_if(_rewards, isMoney) < 2)
        return;
    const std::int64_t sum = std::accumulate(
        _rewards.begin(), _rewards.end(), std::int64_t(0),
        [&](std::int64_t sum, const auto& reward) { return isMoney(reward) ? sum + reward->Value() : sum; });
    std::erase_if(_rewards, isMoney);
    _rewards.push_back(std::make_shared<Rewards::MoneyReward>(sum));
}

void KingdomBoomService::BringPrizeTo(Boot::GameModeStateMachine& table) {
    using Scenarios = BlackJack::IBlackJackCustomRewardsScenarioService;
    table.ResolveWithId<Scenarios>(Scenarios::PreRewardsScenario)
        ->Keep(GlobalEvents::ContentType::KingdomBoom,
               table.Container().Create<KingdomBoomCustomRewardsScenario>(_rewards, _data.Id, *_run));
}

Task<> KingdomBoomService::ConfirmClaim() {
    _data.IsClaimed = true;
    return _saveLoadService->Save();
}

Task<> KingdomBoomService::ConfirmOpenWindow() {
    if (std::exchange(_data.GameContentEntityNotifyData.FirstTimeOpenedWindow, true))
        return {};
    return _saveLoadService->Save();
}

}
