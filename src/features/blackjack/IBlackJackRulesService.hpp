#pragma once

#include <cstdint>

namespace Features::BlackJack {

// Tells the rules panel what a hand pays.
class IBlackJackRulesService {
public:
    virtual ~IBlackJackRulesService() = default;
    // The coins of a hand's value with the bet and the boosters of this moment; 0 for one that pays nothing.
    virtual std::int64_t GetReward(int score) const = 0;
};

}
