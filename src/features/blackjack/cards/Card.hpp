#pragma once

#include "engine/reflection/Reflection.hpp"

#include <cstdint>

namespace Features::BlackJack {

// The colours take the place of suits.
enum class CardType : std::int32_t { Blue, Purple, Green, Orange };
BOOST_DESCRIBE_ENUM(CardType, Blue, Purple, Green, Orange)

enum class CardValueType : std::int32_t {
    One = 1,
    Two,
    Three,
    Four,
    Five,
    Six,
    Seven,
    Eight,
    Nine,
    Ten,
    Jack,
    Queen,
    King
};
BOOST_DESCRIBE_ENUM(CardValueType, One, Two, Three, Four, Five, Six, Seven, Eight, Nine, Ten, Jack, Queen,
                    King)

struct Card {
    BlackJack::CardType CardColorType{};
    BlackJack::CardValueType CardValueType{};

    auto operator<=>(const Card&) const = default;
};

}

// "Queen of Green"
template <>
struct engine::TextForm<Features::BlackJack::Card> {
    static std::string ToText(const Features::BlackJack::Card& card) {
        return NameOf(card.CardValueType) + " of " + NameOf(card.CardColorType);
    }
    static bool FromText(Features::BlackJack::Card& card, std::string_view text) {
        using namespace Features::BlackJack;
        const auto middle = text.find(" of ");
        if (middle == std::string_view::npos)
            return false;
        const auto value = ValueOf<CardValueType>(text.substr(0, middle));
        const auto color = ValueOf<CardType>(text.substr(middle + 4));
        if (!value || !color)
            return false;
        card = {*color, *value};
        return true;
    }
};
