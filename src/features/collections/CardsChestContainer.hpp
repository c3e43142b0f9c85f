#pragma once

#include "balance/RowsBy.hpp"
#include "balance/TableContainer.hpp"
#include "rewards/kinds/MainRewardType.hpp"

namespace Features::Collections {

// A class of cards that a chest can give, with its chance for each of the chest's cards in turn.
struct CardsChestData {
    Rewards::MainRewardType ChestType{};
    int Stars = 0;
    bool CardIsGolden = false;
    std::vector<float> Probabilities;
    // While the booster StampsFestival runs.
    std::vector<float> ProbabilitiesFestival;
};
BOOST_DESCRIBE_STRUCT(CardsChestData, (),
                      (ChestType, Stars, CardIsGolden, Probabilities, ProbabilitiesFestival))

class CardsChestContainer final : public Balance::TableContainer<CardsChestData> {
public:
    static constexpr const char* TableName = "Collectable.Chests";
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
    bool HasCards(Rewards::MainRewardType chestType) const {
        return FindBy(&CardsChestData::ChestType, chestType) != nullptr;
    }
    std::vector<CardsChestData> Get(Rewards::MainRewardType chestType) const {
        return Balance::RowsBy(Rows(), &CardsChestData::ChestType, chestType);
    }
};

}
