#pragma once

#include "engine/config/Config.hpp"
#include "features/shop/panel/ShopFactoryConfig.hpp"
#include "features/shop/panel/ShopOfferView.hpp"
#include "features/shop/panel/ShopProductCardView.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::Shop {

// Makes the parts of the shop's panel.
class ShopFactory final : public engine::Object {
public:
    engine::SceneObject& SpawnShopButton(engine::SceneObject& root) const;
    ShopOfferView& SpawnShopOfferView(engine::SceneObject& root) const;
    // Logs and leaves out a kind that has no view here.
    void SpawnOfferReward(engine::SceneObject& root, const Rewards::SharedReward& reward) const;
    void SpawnCircleForOffer(engine::SceneObject& root) const;
    void SpawnCategoryView(engine::SceneObject& root, std::string title) const;
    engine::SceneObject& SpawnProductLine(engine::SceneObject& root) const;
    engine::Ref<ShopProductCardView> SpawnProductCardView(engine::SceneObject& root,
                                                          const Rewards::SharedReward& reward) const;

private:
    engine::Config<ShopFactoryConfig> _config;
};

}
