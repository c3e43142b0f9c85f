#include "presentation/tutorial/HandTransformResolverMonoComponent.hpp"

namespace Presentation {

void HandTransformResolverMonoComponent::SetPosition(engine::Vector3 position) {
    auto& hand = GetTransform();
    hand.SetPosition(position);
    const auto* parent = dynamic_cast<const engine::RectTransform*>(hand.Parent());
    if (!parent)
        return;
    const auto screen = parent->Rectangle();
    const auto tip = parent->ToLocal().Point(position);
    hand.SetLocalScale(
        {tip.x + _room.x > screen.Max().x ? -1.f : 1.f, tip.y - _room.y < screen.Min().y ? -1.f : 1.f, 1});
}

}
