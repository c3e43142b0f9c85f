/*
 * Reads reward bundles from rows with numbered column pairs, RewardType_0 with RewardValue_0 and
 * so on, and keeps them by ID.
 */
#include "balance/BundleRewardsContainer.hpp"

#include "logging/Log.hpp"

namespace Balance {

using Foundation::ParseExtension;
using Rewards::MainRewardType;

namespace {

// The parser gives None for unknown text as well, so None is accepted only for an empty field or
// the word itself.
MainRewardType ReadKind(std::string_view text) {
    const auto kind = ParseExtension::TryParseToEnum<MainRewardType>(text);
    if (kind == MainRewardType::None && !ParseExtension::IsFieldEmpty(text) && text != "None")
        throw Foundation::CellFormatError("\"" + std::string(text) + "\" is no reward");
    return kind;
}

}

BundleRewardsData BundleRewardsData::FromCells(const TableCells& cells) {
    BundleRewardsData bundle{.ID = std::string(cells.Text("ID")), .Rewards = {}, .Place = cells.Place()};
    // Ends at the first number without a type column: with 0, 1 and 3 present, 3 is not read. A
    // reward of kind None is skipped but doesn't end the search.
    for (int index = 0;; ++index) {
        const std::string number = std::to_string(index);
        const std::string* type = cells.Find("RewardType_" + number);
        if (!type)
            return bundle;
        const auto kind = cells.Read("RewardType_" + number, &ReadKind);
        // Serves as a check only: the parsed amount is dropped and the cell's text is stored.
        if (Rewards::IsCounted(kind))
            cells.Read("RewardValue_" + number, &ParseExtension::TryParseToAmount);
        if (kind != MainRewardType::None)
            bundle.Rewards.push_back({kind, std::string(cells.Text("RewardValue_" + number))});
    }
}

BundleRewardsContainer::BundleRewardsContainer(std::vector<BundleRewardsData> rows) {
    for (BundleRewardsData& row : rows) {
        // A copy, because the row that owns the ID is moved into the map under it.
        const std::string id = row.ID;
        if (id.empty() || _data.contains(id))
            Log::Balance::Error("{}, ID: {}, this bundle is left out", row.Place,
                                id.empty() ? "it is empty" : "an earlier row has the same");
        else
            _data.emplace(id, std::move(row));
    }
}

// Null for an unknown ID; otherwise the bundle still belongs to the container.
const BundleRewardsData* BundleRewardsContainer::Get(const std::string& id) const {
    const auto bundle = _data.find(id);
    return bundle == _data.end() ? nullptr : &bundle->second;
}

}
