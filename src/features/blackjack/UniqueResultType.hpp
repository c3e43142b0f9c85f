#pragma once

#include "engine/reflection/Describe.hpp"

namespace Features::BlackJack {

// What is decided about a hand before its cards are chosen.
enum class UniqueResultType {
    Sixteen = 16,
    Seventeen = 17,
    Eighteen = 18,
    Nineteen = 19,
    Twenty = 20,
    TwentyOne = 21,
    OverDraw = 22,
    Jacks = 100,
    Queens = 101,
    Kings = 102,
    Tens = 103,
    Nines = 104
};
BOOST_DESCRIBE_ENUM(UniqueResultType, Sixteen, Seventeen, Eighteen, Nineteen, Twenty, TwentyOne, OverDraw,
                    Jacks, Queens, Kings, Tens, Nines)

}
