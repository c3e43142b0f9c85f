#include "features/plinko/rules/PlinkoLadder.hpp"

#include "foundation/math/RandomExtensions.hpp"

#include <algorithm>
#include <cmath>

namespace Features::Plinko {

namespace {

int LastOf(const PlinkoSaveData& record) { return int(record.ProgressRewards.size()) - 1; }

PlinkoProgressRewardData& PrizeOf(PlinkoSaveData& record, int prize) {
    return record.ProgressRewards.at(std::size_t(prize));
}

// The prizes are claimed in their order.
int NextOf(const PlinkoSaveData& record) { return PlinkoLadder::CountCompleted(record); }

// Before the last prize, whose stage ends with it, nothing moves any more.
bool IsLastPrizeNext(const PlinkoSaveData& record) { return NextOf(record) >= LastOf(record); }

void Shift(PlinkoSaveData& record, const std::vector<int>& shown, int claimed, PlinkoLadderPass& pass) {
    pass.IsShift = true;
    for (const int prize : shown) {
        PlinkoProgressRewardData& data = PrizeOf(record, prize);
        data.IndexInBar -= claimed;
        if (data.IsCompleted)
            pass.Leaving.push_back(prize);
        else
            pass.Slots.emplace_back(prize, data.IndexInBar);
    }
    record.CountProgressRewardsViews = int(pass.Slots.size());
    if (!pass.Slots.empty())
        return;
    pass.Coming = NextOf(record);
    PrizeOf(record, *pass.Coming).IndexInBar = Foundation::RandomExtensions::GetRandom(2, 4);
    pass.Slots.emplace_back(*pass.Coming, PrizeOf(record, *pass.Coming).IndexInBar);
    record.CountProgressRewardsViews = 1;
}

}

void PlinkoLadder::Begin(PlinkoSaveData& record, std::vector<PlinkoProgressRewardData> prizes) {
    if (prizes.empty())
        throw std::invalid_argument("A stage of the ball board has no prizes");
    record.ProgressRewards = std::move(prizes);
    const int last = LastOf(record), first = std::clamp(NextOf(record), 0, std::max(last - 1, 0));
    const int shown = std::min(last - first, ShownPrizes);
    for (int prize = 0; prize < shown; ++prize) // a gap before the last one of them
        PrizeOf(record, first + prize).IndexInBar = prize + (prize == shown - 1);
    PrizeOf(record, last).IndexInBar = LastSlot;
    record.CountProgressRewardsViews = shown;
}

int PlinkoLadder::CountCompleted(const PlinkoSaveData& record) {
    return int(std::ranges::count(record.ProgressRewards, true, &PlinkoProgressRewardData::IsCompleted));
}

bool PlinkoLadder::IsComplete(const PlinkoSaveData& record) { return NextOf(record) > LastOf(record); }

std::vector<int> PlinkoLadder::Shown(const PlinkoSaveData& record) {
    if (IsLastPrizeNext(record))
        return LastOf(record) > 0 ? std::vector{LastOf(record) - 1} : std::vector<int>();
    const int count = record.CountProgressRewardsViews > 0 ? record.CountProgressRewardsViews : ShownPrizes;
    std::vector<int> shown;
    for (int prize = NextOf(record); prize < LastOf(record); ++prize)
        if (int(shown.size()) < count)
            shown.push_back(prize);
    return shown;
}

float PlinkoLadder::BarOf(const PlinkoSaveData& record) {
    if (IsComplete(record))
        return 1;
    const int next = NextOf(record);
    const PlinkoProgressRewardData& prize = record.ProgressRewards.at(std::size_t(next));
    const int start = next == 0 ? 0 : record.ProgressRewards.at(std::size_t(next) - 1).RequiredScore;
    const auto slot = std::size_t(std::clamp(prize.IndexInBar, 0, LastSlot));
    const float share = float(record.AmountTickets - start) / float(std::max(prize.RequiredScore - start, 1));
    return std::lerp(Points.at(slot), Points.at(slot + 1), std::clamp(share, 0.f, 1.f));
}

std::vector<PlinkoLadderPass> PlinkoLadder::Claim(PlinkoSaveData& record) {
    const auto isReached = [&record](const PlinkoProgressRewardData& prize) {
        return !prize.IsCompleted && record.AmountTickets >= prize.RequiredScore;
    };
    const auto reached = std::ranges::count_if(record.ProgressRewards, isReached);
    std::vector<PlinkoLadderPass> passes;
    std::vector<int> shown = Shown(record);
    int claimed = 0; // and still on the bar
    while (!IsComplete(record)) {
        PlinkoLadderPass& pass = passes.emplace_back();
        pass.Bar = BarOf(record);
        PlinkoProgressRewardData& prize = PrizeOf(record, NextOf(record));
        if (!isReached(prize))
            break;
        pass.Claim = NextOf(record);
        prize.IsCompleted = true;
        record.BagRewards.push_back(prize.Reward);
        ++claimed;
        if (IsLastPrizeNext(record) || (claimed < reached && claimed < int(shown.size())))
            continue;
        Shift(record, shown, claimed, pass);
        shown = Shown(record);
        claimed = 0;
    }
    return passes;
}

}
