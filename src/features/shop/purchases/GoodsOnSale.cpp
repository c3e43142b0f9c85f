#include "features/shop/purchases/GoodsOnSale.hpp"

#include <algorithm>

namespace Features::Shop {

using namespace engine;
using namespace Rewards;

void GoodsOnSale::Set(const RewardsList& goods) {
    RewardsList singles;
    for (const SharedReward& reward : goods)
        if (const auto* bundle = dynamic_cast<const BundleReward*>(reward.get()))
            singles.insert(singles.end(), bundle->Rewards.begin(), bundle->Rewards.end());
        else
            singles.push_back(reward);
    _goods = _merger->AddUp(singles);
}

void GoodsOnSale::ShowIn(LayoutGroup& place) const {
    if (_goods.empty())
        return;
    for (const SharedReward& reward : _goods)
        _rewardsViewFactory->Spawn(reward, place.Holder(), "");
    const Vector2 room = place.GetRect().Size(), needed = place.PreferredSize();
    place.GetTransform().SetLocalScale(Vector3::All(std::min(room.x / needed.x, room.y / needed.y)));
}

}
