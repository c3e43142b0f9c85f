#include "features/minigames/bets/BetSteps.hpp"

namespace Features::MiniGames {

int BetSteps::Clamp(int step) const { return std::clamp(step, 0, std::max(0, int(Rows().size()) - 1)); }

int BetSteps::BetOf(int step) const {
    return Rows().empty() ? 1 : Rows()[std::size_t(Clamp(step))].Multiplier;
}

int BetSteps::StepUp(int step, std::int64_t balance) const {
    for (int next = step + 1; next < int(Rows().size()); ++next)
        if (IsReached(next, balance))
            return next;
    return 0;
}

int BetSteps::Fit(int step, std::int64_t balance) const {
    step = Clamp(step);
    for (int lower = step; lower >= 0 && balance < BetOf(step); --lower)
        if (lower < int(Rows().size()) && IsReached(lower, balance))
            step = lower;
    return step;
}

bool BetSteps::IsMaxBet(int step, std::int64_t balance) const {
    constexpr int lowestMaxBet = 2;
    if (step < lowestMaxBet)
        return false;
    for (int higher = step + 1; higher < int(Rows().size()); ++higher)
        if (IsReached(higher, balance))
            return false;
    return true;
}

}
