#include "features/chests/CardsFan.hpp"

namespace Features::Collections {

namespace {

struct RowShape {
    float Width, Height; // from card to card
    float Turn = 0, Arc = 0;
};

void AddRow(std::vector<CardPlace>& places, std::size_t count, float height, float scale,
            const RowShape& shape) {
    for (std::size_t card = 0; card < count; ++card) {
        const float fromMiddle = float(card) - float(count - 1) / 2;
        places.push_back(
            {{fromMiddle * shape.Width * scale, height - fromMiddle * fromMiddle * shape.Arc * scale},
             -fromMiddle * shape.Turn,
             scale});
    }
}

std::vector<CardPlace> InRows(std::size_t count, const RowShape& shape) {
    std::vector<CardPlace> places;
    if (count <= MostCardsInOneRow) {
        AddRow(places, count, 0, 1, shape);
    } else {
        constexpr float small = 0.78f;
        AddRow(places, count / 2, shape.Height / 2, small, shape);
        AddRow(places, count - count / 2, -shape.Height / 2, small, shape);
    }
    return places;
}

}

std::vector<CardPlace> CardsFan(std::size_t count) {
    return InRows(count, {.Width = 338, .Height = 352, .Turn = 6, .Arc = 56});
}

std::vector<CardPlace> CardsGrid(std::size_t count) { return InRows(count, {.Width = 322, .Height = 320}); }

}
