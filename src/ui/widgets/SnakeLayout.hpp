#pragma once

#include "engine/math/Vector.hpp"

#include <vector>

namespace Ui {

struct SnakeLayoutSettings {
    int ElementsCount = 0;
    engine::Vector2 StartPosition;
    engine::Vector2 Offset; // the step across and the step down
};

struct SnakeLayoutData {
    int Index = 0;
    engine::Vector2 Position;
    bool operator==(const SnakeLayoutData&) const = default;
};

// Places a row of things on a path that winds down between two columns.
struct SnakeLayout {
    static std::vector<SnakeLayoutData> CreateLayout(const SnakeLayoutSettings& settings);
};

}
