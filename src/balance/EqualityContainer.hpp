#pragma once

#include "balance/TableContainer.hpp"
#include "rewards/kinds/MainRewardType.hpp"

#include <stdexcept>

namespace Balance {

// What one unit of a reward is worth where it can't be given itself.
struct EqualityData {
    Rewards::MainRewardType FromRewardType = Rewards::MainRewardType::None;
    std::int64_t FromValue = 0;
    Rewards::MainRewardType ToRewardType = Rewards::MainRewardType::None;
    std::int64_t ToValue = 0;
};
BOOST_DESCRIBE_STRUCT(EqualityData, (), (FromRewardType, FromValue, ToRewardType, ToValue))

class EqualityContainer final : public TableContainer<EqualityData> {
public:
    static constexpr const char* TableName = "Balance.Equality";
    using TableContainer::TableContainer;
    // The first row for this kind of reward; an error when there is none.
    const EqualityData& Get(Rewards::MainRewardType type) const {
        if (const EqualityData* row = FindBy(&EqualityData::FromRewardType, type))
            return *row;
        throw std::out_of_range("Balance.Equality has no row for the reward type " +
                                std::to_string(int(type)));
    }
};

}

namespace Foundation {
inline constexpr ColumnName equalityColumns[]{{"FromValue", "FromRewardValue"}, {"ToValue", "ToRewardValue"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Balance::EqualityData>{equalityColumns};
}
