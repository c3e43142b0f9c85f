#include "features/competitions/tournament/ProgressTrack.hpp"

#include <algorithm>

namespace Features::Competitions {

namespace {

constexpr std::size_t stripSize = 3;

}

ProgressPicture ProgressTrack::Picture(int points) const {
    const auto& rewards = _run.TournamentProgressRewards;
    return {.Places = Places(),
            .Strip = _run.PairRewards,
            .LastPrize = rewards.empty() ? std::nullopt : std::optional(rewards.back()),
            .Fill = FillAt(points),
            .CountCompleted = int(std::ranges::count(rewards, true, &Reward::IsCompleted)),
            .CountAll = int(rewards.size())};
}

std::vector<ProgressStep> ProgressTrack::Advance() {
    std::vector<ProgressStep> steps;
    const int points = _run.AllProgressScoreCount;
    for (Reward* next = NextReward(); next && next->RequiredScore <= points; next = NextReward()) {
        ProgressStep step{.Fill = FillAt(next->RequiredScore), .Slot = SlotOf(*next)};
        next->IsCompleted = true;
        if (step.Slot != ProgressStep::LastPrize)
            _run.PairRewards[std::size_t(step.Slot)].IsCompleted = true;
        step.Claimed = *next;
        if (CanMoveOn()) {
            MoveOn();
            step.MovedOn = Picture(next->RequiredScore);
        }
        steps.push_back(std::move(step));
    }
    steps.push_back({.Fill = FillAt(points)});
    return steps;
}

ProgressTrack::Reward* ProgressTrack::NextReward() const {
    const auto next = std::ranges::find(_run.TournamentProgressRewards, false, &Reward::IsCompleted);
    return next == _run.TournamentProgressRewards.end() ? nullptr : &*next;
}

int ProgressTrack::SlotOf(const Reward& reward) const {
    const auto place = std::ranges::find(_run.PairRewards, reward.RewardNumber, &Reward::RewardNumber);
    return place == _run.PairRewards.end() ? ProgressStep::LastPrize : int(place - _run.PairRewards.begin());
}

float ProgressTrack::FillAt(int points) const {
    const Reward* next = NextReward();
    const int slot = next ? SlotOf(*next) : ProgressStep::LastPrize;
    if (slot == ProgressStep::LastPrize)
        return 1;
    const bool isFirst = next == &_run.TournamentProgressRewards.front();
    const int start = isFirst ? 0 : (next - 1)->RequiredScore;
    const float from = Places()[std::size_t(slot)], to = Places()[std::size_t(slot) + 1];
    if (start == next->RequiredScore)
        return points > start ? to : from;
    const double share = double(points - start) / (next->RequiredScore - start);
    return std::clamp(float(share * (to - from) + from), from, to);
}

const ProgressPlaces& ProgressTrack::Places() const {
    return Presets[std::min(std::size_t(_run.IndexTargetsPreset), Presets.size() - 1)];
}

bool ProgressTrack::CanMoveOn() const {
    return std::ranges::all_of(_run.PairRewards, &Reward::IsCompleted) && !OpenRewards().empty();
}

// The last completed reward stays in front.
void ProgressTrack::MoveOn() {
    std::vector<Reward> strip;
    if (!_run.PairRewards.empty())
        strip.push_back(_run.PairRewards.back());
    for (Reward& reward : OpenRewards())
        if (strip.size() < stripSize)
            strip.push_back(std::move(reward));
    _run.PairRewards = std::move(strip);
    _run.IndexTargetsPreset = std::min(_run.IndexTargetsPreset + 1, int(Presets.size()) - 1);
}

void ProgressTrack::FillStrip() {
    _run.PairRewards = OpenRewards();
    _run.PairRewards.resize(std::min(_run.PairRewards.size(), stripSize));
    _run.IndexTargetsPreset = 0;
}

std::vector<ProgressTrack::Reward> ProgressTrack::OpenRewards() const {
    std::vector<Reward> open;
    const auto& rewards = _run.TournamentProgressRewards;
    for (std::size_t index = 0; index + 1 < rewards.size(); ++index)
        if (!rewards[index].IsCompleted)
            open.push_back(rewards[index]);
    return open;
}

}
