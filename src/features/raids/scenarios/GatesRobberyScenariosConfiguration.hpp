#pragma once

#include "balance/GatesRobberyRewardsDataContainer.hpp"
#include "engine/config/Config.hpp"

namespace Features::Raids {

// Whether a gate fails once those have paid that were decided with the hand, or never.
enum class GatesRobberyScenario { FailOrMoneyGateScenario, SuccessMoneyGateScenario };
BOOST_DESCRIBE_ENUM(GatesRobberyScenario, FailOrMoneyGateScenario, SuccessMoneyGateScenario)

struct GatesRobberyScenariosConfiguration {
    static constexpr const char* FileName = "raids/GatesRobberyScenarios";
    GatesRobberyScenario GatesScenario{};

    // What the gates that pay hold in a robbery that is to find so much of its money.
    std::vector<float> SharesOf(const Balance::GatesRobberyRewardData& row, float percent) const {
        return GatesScenario == GatesRobberyScenario::SuccessMoneyGateScenario ? row.PercentsRewards
                                                                               : row.SharesFor(percent);
    }
};
BOOST_DESCRIBE_STRUCT(GatesRobberyScenariosConfiguration, (), (GatesScenario))

}
