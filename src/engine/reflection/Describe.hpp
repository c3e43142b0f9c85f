#pragma once

#include <boost/describe/class.hpp>
#include <boost/describe/enum.hpp>

// Beside each record and enumeration stands one line that tells its members:
//     BOOST_DESCRIBE_STRUCT(GiftRow, (), (Name, Reward, Amount))
//     BOOST_DESCRIBE_ENUM(RewardType, Coins, Energy)
// Both end at 52 names. A longer enumeration uses DESCRIBE_LONG_ENUM(Sound, Click, Coin, ...), of any length.

#define ENGINE_PARENTHESES ()
#define ENGINE_EXPAND(...) ENGINE_EXPAND4(ENGINE_EXPAND4(ENGINE_EXPAND4(ENGINE_EXPAND4(__VA_ARGS__))))
#define ENGINE_EXPAND4(...) ENGINE_EXPAND3(ENGINE_EXPAND3(ENGINE_EXPAND3(ENGINE_EXPAND3(__VA_ARGS__))))
#define ENGINE_EXPAND3(...) ENGINE_EXPAND2(ENGINE_EXPAND2(ENGINE_EXPAND2(ENGINE_EXPAND2(__VA_ARGS__))))
#define ENGINE_EXPAND2(...) ENGINE_EXPAND1(ENGINE_EXPAND1(ENGINE_EXPAND1(ENGINE_EXPAND1(__VA_ARGS__))))
#define ENGINE_EXPAND1(...) __VA_ARGS__

#define ENGINE_ENUM_ENTRIES(E, first, ...)                                                                   \
    BOOST_DESCRIBE_ENUM_ENTRY(E, first) __VA_OPT__(ENGINE_ENUM_AGAIN ENGINE_PARENTHESES(E, __VA_ARGS__))
#define ENGINE_ENUM_AGAIN() ENGINE_ENUM_ENTRIES

#define DESCRIBE_LONG_ENUM(E, ...)                                                                           \
    BOOST_DESCRIBE_ENUM_BEGIN(E)                                                                             \
    ENGINE_EXPAND(ENGINE_ENUM_ENTRIES(E, __VA_ARGS__))                                                       \
    BOOST_DESCRIBE_ENUM_END(E)
