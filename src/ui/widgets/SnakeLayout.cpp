#include "ui/widgets/SnakeLayout.hpp"

namespace Ui {

using engine::Vector2;

std::vector<SnakeLayoutData> SnakeLayout::CreateLayout(const SnakeLayoutSettings& settings) {
    std::vector<SnakeLayoutData> layout;
    Vector2 position = settings.StartPosition;
    for (int index = 0; index < settings.ElementsCount; ++index) {
        if (index > 0 && index % 2 == 0)
            position.y -= settings.Offset.y;
        else if (index > 0)
            position.x += index == 1 || position.x < 0 ? settings.Offset.x : -settings.Offset.x;
        layout.push_back({index, position});
    }
    return layout;
}

}
