#pragma once

#include "engine/base/Object.hpp"
#include "features/raids/FakePlayer.hpp"

#include <cstdint>
#include <optional>
#include <vector>

namespace Features::Raids {

// How high a pile of coins is.
enum class SizeCoinsRewardType { Min = 0, Mid = 1, Max = 2 };

// One robbery. Nothing lies behind a gate in advance: the first ones that are tapped pay the shares that were
// decided with the hand, in any order, and the next one fails.
class GatesRobberyDataService final : public engine::Object {
public:
    struct Gate {
        std::int64_t CountReward = 0;
        SizeCoinsRewardType Size{};
    };

    // So many gates that pay make the robbery perfect.
    void Begin(std::int64_t maxMoney, std::vector<float> percents, int countTaps);
    // None for a gate that fails.
    std::optional<Gate> Open();

    std::int64_t GatesRobberySoftCurrency() const { return _softCurrency; }
    bool IsCompleted() const { return _countOpenedGates >= _countTaps; }

    // Of the treasure, among all that there can be.
    static SizeCoinsRewardType SizeOf(std::int64_t money, std::int64_t minimum, std::int64_t maximum);

private:
    SizeCoinsRewardType SizeOf(float percent) const;

    std::int64_t _maxMoney = 0;
    std::vector<float> _percents;
    int _countTaps = 0;
    int _countOpenedGates = 0; // that have paid
    std::int64_t _softCurrency = 0;
};

}
