#include "features/plinko/rules/PlinkoTables.hpp"

#include <stdexcept>

namespace Features::Plinko {

int PlinkoMultipliersContainer::StepUp(int step, std::int64_t balls) const {
    const int next = step + 1;
    return next < int(Rows().size()) && balls >= Rows().at(std::size_t(next)).Threshold ? next : 0;
}

int PlinkoMultipliersContainer::Fit(int step, std::int64_t balls) const {
    const auto& steps = Rows();
    for (int lower = int(steps.size()) - 1; lower >= 0; --lower)
        if (balls < steps.at(std::size_t(step)).Multiplier && balls >= steps[std::size_t(lower)].Threshold)
            step = lower;
    return step;
}

int PlinkoMultipliersContainer::HighestFor(std::int64_t balls) const {
    const auto& steps = Rows();
    const auto highest = std::ranges::find_if(steps.rbegin(), steps.rend(),
                                              [balls](const auto& step) { return balls >= step.Threshold; });
    return highest == steps.rend() ? 0 : int(steps.rend() - highest) - 1;
}

std::vector<PlinkoNetworkProgressRewardData> PlinkoProgressContainer::Get(const PlinkoDefinitionData& run,
                                                                          PlinkoBalanceType stage) const {
    std::vector<PlinkoNetworkProgressRewardData> rows;
    std::ranges::copy_if(Rows(), std::back_inserter(rows), [&](const auto& row) {
        return row.PlinkoType == run.PlinkoType && row.PlinkoID == run.ID && row.PlinkoBalanceType == stage;
    });
    return rows;
}

const PlinkoBoostData& PlinkoBoostContainer::Get(const std::string& plinkoType,
                                                 PlinkoBoostType bumper) const {
    const auto row = std::ranges::find_if(Rows(), [&](const PlinkoBoostData& each) {
        return each.PlinkoType == plinkoType && each.BoostType == bumper;
    });
    if (row == Rows().end())
        throw std::out_of_range(std::string(TableName) + " has no row " + engine::NameOf(bumper) + " for " +
                                plinkoType);
    return *row;
}

std::vector<PlinkoBoostRewardData> PlinkoBoostRewardContainer::Get(const std::string& plinkoType) const {
    std::vector<PlinkoBoostRewardData> rows;
    std::ranges::copy_if(Rows(), std::back_inserter(rows),
                         [&](const PlinkoBoostRewardData& row) { return row.PlinkoType == plinkoType; });
    return rows;
}

}
