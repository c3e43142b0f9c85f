#include "rewards/views/GlobalRewardsViewFactory.hpp"

#include "logging/Log.hpp"
#include "rewards/model/RewardClasses.hpp"
#include "rewards/views/GlobalRewardsViewContainer.hpp"
#include "rewards/views/IsAnyOf.hpp"

namespace Rewards {

using namespace engine;

Ref<RewardViewMonoComponent> GlobalRewardsViewFactory::Spawn(SharedReward reward, SceneObject& root,
                                                             const std::string& id) {
    const TemplateHandle* viewTemplate = TemplateFor(reward);
    if (!viewTemplate) {
        Log::Gameplay::Error("Cant find reward view for {}", reward ? reward->Class().Name : "none");
        return nullptr;
    }
    auto& view = viewTemplate->Instantiate<RewardViewMonoComponent>(root);
    view.Initialize(reward);
    Size(view, id);
    return &view;
}

const TemplateHandle* GlobalRewardsViewFactory::TemplateFor(const SharedReward& reward) const {
    if (IsAnyOf<MoneyReward>(reward))
        return &_config->MoneyContainer;
    if (IsAnyOf<EnergyReward>(reward))
        return &_config->EnergyContainer;
    if (IsAnyOf<ChestReward>(reward))
        return &_config->ChestContainer;
    if (IsAnyOf<BoosterReward>(reward))
        return &_config->BoosterContainer;
    if (IsAnyOf<EventReward, FoldReward>(reward) || RewardClasses::IsAdded(reward))
        return &_config->CurrenciesContainer;
    return nullptr;
}

void GlobalRewardsViewFactory::Size(RewardViewMonoComponent& view, const std::string& id) const {
    const GlobalRewardsViewData* row = TableOf<GlobalRewardsViewContainer>(*_globalBalanceService).Get(id);
    if (!row)
        return;
    if (row->Shine) {
        SceneObject& shine = _config->ShineContainer.Instantiate(view.Holder());
        shine.GetTransform().SetLocalScale(Vector3::All(row->ShineSize));
        shine.SetSiblingIndex(0);
    }
    view.GetTransform().SetLocalScale(Vector3::All(row->Size));
}

}
