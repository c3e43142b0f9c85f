#pragma once

#include "engine/animation/Curve.hpp"
#include "engine/math/Vector.hpp"

#include <stdexcept>
#include <vector>

namespace Features::BlackJack {

struct PositionsData {
    std::vector<engine::Vector3> Row;
};
BOOST_DESCRIBE_STRUCT(PositionsData, (), (Row))

// How a dealt card gets to its place.
struct AnimationDrawData {
    engine::Curve MoveCurve, ScaleCurve;
    float LandingShare = 1;
};
BOOST_DESCRIBE_STRUCT(AnimationDrawData, (), (MoveCurve, ScaleCurve, LandingShare))

// The places of a hand's cards, in the order in which they are dealt.
struct CardLayoutConfig {
    static constexpr const char* FileName = "blackjack/views/CardLayout";

    std::vector<PositionsData> LayoutPositions;
    BlackJack::AnimationDrawData AnimationDrawData;

    // An error for more cards than there are places.
    engine::Vector3 GetLayoutDataPositionsByIndex(std::size_t index) const {
        for (const PositionsData& positions : LayoutPositions) {
            if (index < positions.Row.size())
                return positions.Row[index];
            index -= positions.Row.size();
        }
        throw std::out_of_range("the table has no place for so many cards");
    }
};
BOOST_DESCRIBE_STRUCT(CardLayoutConfig, (), (LayoutPositions, AnimationDrawData))

}
