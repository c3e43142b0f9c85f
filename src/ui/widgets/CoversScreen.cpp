#include "ui/widgets/CoversScreen.hpp"

#include <algorithm>

namespace Ui {

using namespace engine;

void CoversScreen::Cover() {
    const RectTransform* parent = Holder().Parent()->Rect();
    const SpriteHandle& picture = Get<Image>()->GetSprite();
    if (!parent || !picture)
        return;
    const Vector2 room = parent->Size();
    const float scale = std::max({1.f, room.x / picture->Size.x, room.y / picture->Size.y});
    GetRect().SetSize(picture->Size * scale);
}

}
