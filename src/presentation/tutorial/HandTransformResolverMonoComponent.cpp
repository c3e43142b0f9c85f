#include "presentation/tutorial/HandTransformResolverMonoComponent.hpp"

namespace Presentation {

void HandTransformResolverMonoComponent::Follow() {
    auto& hand = GetTransform();
    const auto* parent = dynamic_cast<const engine::RectTransform*>(hand.Parent());
    if (!_place || !parent)
        return;
    const auto screen = parent->Rectangle();
    const auto tip = parent->ToLocal().Point(_place->Position()).XY();
    const float x = _isFromLeft || tip.x + _room.x > screen.Max().x ? -1.f : 1.f;
    hand.SetLocalScale({x, tip.y - _room.y < screen.Min().y ? -1.f : 1.f, 1});
    hand.SetLocalPosition(engine::Vector3(tip + engine::Vector2{_distance.x * x, _distance.y}, 0));
}

}
