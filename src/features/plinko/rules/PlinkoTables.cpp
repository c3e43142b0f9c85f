#include "features/plinko/rules/PlinkoTables.hpp"

#include "balance/RowsBy.hpp"
#include "logging/Log.hpp"

namespace Features::Plinko {

namespace {

// The rows of a run. One that no row names, which the log tells as the table is read, has those of the first.
template <class Row>
std::vector<Row> RowsOfRun(const std::vector<Row>& rows, std::string Row::* member, const std::string& name) {
    std::vector<Row> ofRun = Balance::RowsBy(rows, member, name);
    return ofRun.empty() && !rows.empty() ? Balance::RowsBy(rows, member, rows.front().*member) : ofRun;
}

}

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

int PlinkoTicketsContainer::Of(int bucket) const {
    const auto& rows = Rows();
    return rows.empty() ? 0 : rows[std::min(std::size_t(bucket), rows.size() - 1)].AmountTickets;
}

std::vector<PlinkoNetworkProgressRewardData> PlinkoProgressContainer::Get(const PlinkoDefinitionData& run,
                                                                          PlinkoBalanceType stage) const {
    const auto ofType = RowsOfRun(Rows(), &Row::PlinkoType, run.PlinkoType);
    const auto ofRun = RowsOfRun(ofType, &Row::PlinkoID, run.ID);
    const auto ofStage = Balance::RowsBy(ofRun, &Row::PlinkoBalanceType, stage);
    if (!ofStage.empty() || stage != PlinkoBalanceType::Start)
        return ofStage;
    Log::Plinko::Error("{} has no first stage for {}, its second counts", TableName, run.ID);
    return ofRun;
}

PlinkoBoostContainer::PlinkoBoostContainer(std::vector<Row> rows) : TableContainer(std::move(rows)) {
    for (const engine::EnumValue& bumper : engine::TypeOf<PlinkoBoostType>().Values)
        if (!FindBy(&Row::BoostType, PlinkoBoostType(bumper.Value)))
            Log::Plinko::Error("{} has no row {}, another one counts", TableName, bumper.Name);
}

const PlinkoBoostData& PlinkoBoostContainer::Get(const std::string& plinkoType,
                                                 PlinkoBoostType bumper) const {
    return *std::ranges::max_element(Rows(), {}, [&](const PlinkoBoostData& row) {
        return std::pair(row.BoostType == bumper, row.PlinkoType == plinkoType);
    });
}

std::vector<PlinkoBoostRewardData> PlinkoBoostRewardContainer::Get(const std::string& plinkoType) const {
    return RowsOfRun(Rows(), &Row::PlinkoType, plinkoType);
}

}
