#pragma once

#include "features/competitions/TournamentStorageData.hpp"

#include <array>

namespace Features::Competitions {

// Where the bar stands before the first and at each of the three next rewards, in parts of its width.
using ProgressPlaces = std::array<float, 4>;

// The bar as it stands between two movements: up to three next rewards, and the last one at its end.
struct ProgressPicture {
    ProgressPlaces Places{};
    std::vector<TournamentProgressRewardData> Strip;
    std::optional<TournamentProgressRewardData> LastPrize;
    float Fill = 0; // of the bar's width
    int CountCompleted = 0;
    int CountAll = 0;
};

// One movement: the bar runs to its new end, a reward that it reaches is ticked off, and when all three are,
// the strip moves on.
struct ProgressStep {
    static constexpr int LastPrize = 3;

    float Fill = 0;
    int Slot = 0; // of the reward
    std::optional<TournamentProgressRewardData> Claimed;
    std::optional<ProgressPicture> MovedOn;
};

// The rewards that a tournament's points pass. Everything is decided at once, and told as steps for whoever
// shows it.
class ProgressTrack {
public:
    // The strip takes the next ones whenever it moves on, and keeps the last: a received reward stands in
    // front from then on and leaves its room to those that are to come.
    static constexpr std::array<ProgressPlaces, 3> Presets{
        {{0, 0.27f, 0.55f, 0.83f}, {0, 0.27f, 0.56f, 0.83f}, {0, 0.27f, 0.54f, 0.83f}}};

    explicit ProgressTrack(TournamentSaveData& run) : _run(run) {}

    ProgressPicture Picture() const { return Picture(_run.AllProgressScoreCount); }
    // The same with fewer points, before a gain is shown.
    ProgressPicture Picture(int points) const;
    bool IsCompleted() const { return !NextReward(); }
    // One that isn't counted as received yet.
    bool IsRewardReached() const {
        const Reward* next = NextReward();
        return next && next->RequiredScore <= _run.AllProgressScoreCount;
    }
    // Counts every reward that the points have reached as received. The last step is the way that is left.
    std::vector<ProgressStep> Advance();
    // Begins the strip with the next rewards.
    void FillStrip();

private:
    using Reward = TournamentProgressRewardData;

    Reward* NextReward() const;
    // In the strip, or LastPrize when only that is left.
    int SlotOf(const Reward& reward) const;
    float FillAt(int points) const;
    const ProgressPlaces& Places() const;
    bool CanMoveOn() const;
    void MoveOn();
    // Those that are still to come, without the last prize.
    std::vector<Reward> OpenRewards() const;

    TournamentSaveData& _run;
};

}
