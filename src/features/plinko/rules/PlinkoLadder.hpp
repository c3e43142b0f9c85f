#pragma once

#include "features/plinko/rules/PlinkoSaveData.hpp"

#include <array>
#include <optional>

namespace Features::Plinko {

// What the bar above the board does next. Prizes are named by their place in ProgressRewards.
struct PlinkoLadderPass {
    float Bar = 0;            // fills up to here, from 0 to 1
    std::optional<int> Claim; // then this prize is ticked off
    // Then the claimed prizes leave and the others move up; the prize that comes new hangs there last.
    bool IsShift = false;
    std::vector<int> Leaving;
    std::vector<std::pair<int, int>> Slots; // prizes and where they hang now
    std::optional<int> Coming;
};

// The way from prize to prize. It settles at once what a landing has won; the passes only show it.
struct PlinkoLadder {
    // Where the prizes hang. Part k of the bar runs from point k to point k + 1.
    static constexpr std::array Points{0.f, 0.23f, 0.4f, 0.57f, 0.76f, 1.f};
    static constexpr int LastSlot = 4, ShownPrizes = 3;

    // Hangs up a stage's next prizes and the last one. The prizes are in the order of their scores.
    static void Begin(PlinkoSaveData& record, std::vector<PlinkoProgressRewardData> prizes);
    // Puts every prize that the tickets reach into the bag.
    static std::vector<PlinkoLadderPass> Claim(PlinkoSaveData& record);

    static bool IsComplete(const PlinkoSaveData& record);
    static int CountCompleted(const PlinkoSaveData& record);
    // The prizes that hang on the bar before the last one.
    static std::vector<int> Shown(const PlinkoSaveData& record);
    // How far the tickets fill the bar.
    static float BarOf(const PlinkoSaveData& record);
};

}
