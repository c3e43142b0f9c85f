#include "features/shop/panel/ShopFactory.hpp"

#include "features/shop/panel/ShopCategoryView.hpp"
#include "logging/Log.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"

namespace Features::Shop {

using namespace engine;
using namespace Rewards;

namespace {

struct TemplateOfKind {
    const std::type_info& Kind;
    const TemplateHandle& Template;
};

const TemplateHandle* FindTemplate(const SharedReward& reward, std::initializer_list<TemplateOfKind> templates) {
    const RewardBase& kind = *reward;
    for (const TemplateOfKind& each : templates)
        if (typeid(kind) == each.Kind)
            return &each.Template;
    Log::Shop::Error("Cant giveout Reward for {0}", kind.Class().Name);
    return nullptr;
}

}

SceneObject& ShopFactory::SpawnShopButton(SceneObject& root) const {
    return _config->BlackJackPanelButton.Instantiate(root);
}

ShopOfferView& ShopFactory::SpawnShopOfferView(SceneObject& root) const {
    return _config->ShopOfferViewTemplate.Instantiate<ShopOfferView>(root);
}

void ShopFactory::SpawnOfferReward(SceneObject& root, const SharedReward& reward) const {
    if (const auto* view = FindTemplate(reward, {{typeid(MoneyReward), _config->MoneyRewardOffer},
                                                 {typeid(EnergyReward), _config->EnergyRewardOffer},
                                                 {typeid(ChestReward), _config->ChestRewardOffer},
                                                 {typeid(BoosterReward), _config->BoosterRewardOffer}}))
        view->Instantiate<RewardViewMonoComponent>(root).Initialize(reward);
}

void ShopFactory::SpawnCircleForOffer(SceneObject& root) const { _config->CircleOfferView.Instantiate(root); }

void ShopFactory::SpawnCategoryView(SceneObject& root, std::string title) const {
    _config->CategoryProduct.Instantiate<ShopCategoryView>(root).Initialize(std::move(title));
}

SceneObject& ShopFactory::SpawnProductLine(SceneObject& root) const {
    return _config->ProductLine.Instantiate(root);
}

Ref<ShopProductCardView> ShopFactory::SpawnProductCardView(SceneObject& root, const SharedReward& reward) const {
    const auto* card = FindTemplate(
        reward, {{typeid(MoneyReward), _config->MoneyProduct}, {typeid(EnergyReward), _config->EnergyProduct}});
    return card ? Ref<ShopProductCardView>(card->Instantiate<ShopProductCardView>(root)) : nullptr;
}

}
