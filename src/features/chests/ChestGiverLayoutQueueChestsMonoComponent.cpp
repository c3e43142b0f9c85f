#include "features/chests/ChestGiverLayoutQueueChestsMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/layout/LayoutGroup.hpp"
#include "features/collections/panel/ChestPicture.hpp"

#include <fmt/format.h>

namespace Features::Collections {

using namespace engine;

void ChestGiverLayoutQueueChestsMonoComponent::Show(const std::vector<Rewards::MainRewardType>& chests) {
    for (const Rewards::MainRewardType chestType : chests) {
        auto& chest = _chestQueue.Instantiate<Image>(_containerRoot->Holder());
        chest.SetSprite(ChestPicture(chestType));
        _layoutChestsQueue.emplace_back(chest.Holder());
    }
    _countMaxChests = int(chests.size());
    LayoutGroup::RebuildBelow(_containerRoot->Holder());
    _containerRoot->SetAnchoredPosition({PlaceOfRow(), _containerRoot->AnchoredPosition().y});
    UpdateCountView();
}

Vector3 ChestGiverLayoutQueueChestsMonoComponent::MoveQueue() {
    constexpr double untilMove = 0.8, seconds = 0.2;
    SceneObject& chest = *_layoutChestsQueue.front();
    _layoutChestsQueue.pop_front();
    UpdateCountView();
    chest.Get<Image>()->SetEnabled(false);
    MoveAnchoredXTo(*_containerRoot, PlaceOfRow(), seconds).SetDelay(untilMove);
    return chest.GetTransform().Position();
}

float ChestGiverLayoutQueueChestsMonoComponent::PlaceOfRow() const {
    const float all = _containerRoot->Size().x;
    const float waiting = all / float(_countMaxChests) * float(_layoutChestsQueue.size());
    const float room = _containerRoot->Holder().Parent()->Rect()->Size().x;
    return std::max(-room, -waiting) / 2 - (all / 2 - waiting);
}

void ChestGiverLayoutQueueChestsMonoComponent::UpdateCountView() {
    _countText->SetText(fmt::format("CHESTS {}/{}", _layoutChestsQueue.size(), _countMaxChests));
}

}
