#include "balance/BundleRewardsContainer.hpp"

#include <stdexcept>

namespace Balance {

using Foundation::ParseExtension;
using Rewards::MainRewardType;

BundleRewardsData BundleRewardsData::FromCells(const TableCells& cells) {
    BundleRewardsData bundle{.ID = std::string(cells.Text("ID")), .Rewards = {}};
    for (int index = 0;; ++index) {
        const std::string number = std::to_string(index);
        const std::string* type = cells.Find("RewardType_" + number);
        if (!type)
            return bundle;
        if (!ParseExtension::IsFieldEmpty(*type) && *type != "None")
            bundle.Rewards.push_back({ParseExtension::TryParseToEnum<MainRewardType>(*type),
                                      std::string(cells.Text("RewardValue_" + number))});
    }
}

BundleRewardsContainer::BundleRewardsContainer(std::vector<BundleRewardsData> rows) {
    for (BundleRewardsData& row : rows) {
        const std::string id = row.ID;
        if (id.empty())
            throw std::invalid_argument("a bundle has no ID");
        if (!_data.try_emplace(id, std::move(row)).second)
            throw std::invalid_argument("two bundles are called " + id);
    }
}

const BundleRewardsData* BundleRewardsContainer::Get(const std::string& id) const {
    const auto bundle = _data.find(id);
    return bundle == _data.end() ? nullptr : &bundle->second;
}

}
