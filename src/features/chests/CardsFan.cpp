#include "features/chests/CardsFan.hpp"

namespace Features::Collections {

namespace {

void AddRow(std::vector<CardPlace>& fan, std::size_t count, float height, float scale) {
    constexpr float width = 290, turn = 6, arc = 56;
    for (std::size_t card = 0; card < count; ++card) {
        const float fromMiddle = float(card) - float(count - 1) / 2;
        fan.push_back({{fromMiddle * width * scale, height - fromMiddle * fromMiddle * arc * scale},
                       -fromMiddle * turn,
                       scale});
    }
}

}

std::vector<CardPlace> CardsFan(std::size_t count) {
    constexpr std::size_t mostInOneRow = 3;
    std::vector<CardPlace> fan;
    if (count <= mostInOneRow) {
        AddRow(fan, count, 0, 1);
    } else {
        constexpr float half = 160, small = 0.78f;
        AddRow(fan, count / 2, half, small);
        AddRow(fan, count - count / 2, -half, small);
    }
    return fan;
}

}
