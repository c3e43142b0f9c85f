#include "features/blackjack/views/cards/CardPictures.hpp"

#include "engine/drawing/Sprites.hpp"

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;

namespace {

std::string LowerNameOf(CardType color) {
    std::string name = NameOf(color);
    std::ranges::transform(name, name.begin(), [](unsigned char letter) { return std::tolower(letter); });
    return name;
}

std::string RankOf(CardValueType value) {
    switch (value) {
    case CardValueType::One:
        return "a";
    case CardValueType::Jack:
        return "j";
    case CardValueType::Queen:
        return "q";
    case CardValueType::King:
        return "k";
    default:
        return std::to_string(int(value));
    }
}

}

CardPictures CardPictures::Of(const CardData& cardData) {
    const std::string color = "_" + LowerNameOf(cardData.CardType), rank = RankOf(cardData.CardValueType);
    const std::string icon = cardData.CardValueType > CardValueType::Ten ? "face_" + rank : "icon";
    return {Sprites::Get("cards/front" + color), Sprites::Get("cards/" + icon + color),
            Sprites::Get("cards/number_" + rank + color)};
}

}
