#pragma once

#include "engine/reflection/Reflection.hpp"

namespace Features::Plinko {

// What can stand on the board, and the ball.
enum class PlinkoActorType : std::int32_t {
    Ball,
    Boost,
    Bonus,
    Target,
    Point,
    BucketReward,
    BigVerticalStick,
    MediumVerticalStick,
    SmallVerticalStick,
    AngleStick,
    TopTriangle,
    BottomTriangle
};
BOOST_DESCRIBE_ENUM(PlinkoActorType, Ball, Boost, Bonus, Target, Point, BucketReward, BigVerticalStick,
                    MediumVerticalStick, SmallVerticalStick, AngleStick, TopTriangle, BottomTriangle)

}
