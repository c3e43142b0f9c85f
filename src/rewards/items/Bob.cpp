#include "rewards/items/Bob.hpp"

#include "engine/scene/World.hpp"

#include <cmath>
#include <numbers>

namespace Rewards {

using namespace engine;

void Bob::OnStarted() {
    const SceneObject* item = Holder().Parent();
    _phase = item ? float(item->SiblingIndex()) * 0.37f : 0;
    _rest = GetRect().AnchoredPosition().y;
}

void Bob::OnUpdate() {
    _phase += float(Holder().GetWorld().Loop().DeltaTime()) / _seconds;
    RectTransform& rect = GetRect();
    rect.SetAnchoredPosition(
        {rect.AnchoredPosition().x, _rest + _height * std::sin(_phase * 2 * std::numbers::pi_v<float>)});
}

}
