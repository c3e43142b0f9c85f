#pragma once

#include "balance/GatesRobberyRewardsDataContainer.hpp"
#include "engine/config/Config.hpp"

#include <algorithm>

namespace Features::Raids {

// Whether a gate fails once those have paid that were decided with the hand, or never.
enum class GatesRobberyScenario { FailOrMoneyGateScenario, SuccessMoneyGateScenario };
BOOST_DESCRIBE_ENUM(GatesRobberyScenario, FailOrMoneyGateScenario, SuccessMoneyGateScenario)

struct GatesRobberyDataConfiguration {
    static constexpr const char* FileName = "raids/GatesRobbery";

    // So many gates that pay make a robbery perfect, and end it.
    int CountTaps = 4;
};
BOOST_DESCRIBE_STRUCT(GatesRobberyDataConfiguration, (), (CountTaps))

struct GatesRobberyScenariosConfiguration {
    static constexpr const char* FileName = "raids/GatesRobberyScenarios";
    GatesRobberyScenario GatesScenario{};

    // What the gates that pay hold in a robbery that is to find so much of its money.
    std::vector<float> SharesOf(const Balance::GatesRobberyRewardData& row, float percent) const {
        auto shares = GatesScenario == GatesRobberyScenario::SuccessMoneyGateScenario
                          ? row.PercentsRewards
                          : row.SharesFor(percent);
        const engine::Config<GatesRobberyDataConfiguration> robbery;
        shares.resize(std::min(shares.size(), std::size_t(std::max(robbery->CountTaps, 0))));
        return shares;
    }
};
BOOST_DESCRIBE_STRUCT(GatesRobberyScenariosConfiguration, (), (GatesScenario))

}
