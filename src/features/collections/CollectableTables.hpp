#pragma once

#include "balance/RowsBy.hpp"
#include "balance/TableContainer.hpp"
#include "rewards/kinds/MainRewardType.hpp"

namespace Features::Collections {

// One card of the album. A set's rows stand in the order of its cards.
struct CollectionsSetData {
    int SetNumber = 0;
    int CardNumber = 0;
    int CardStarsCount = 0;
    bool CardIsGolden = false;
};
BOOST_DESCRIBE_STRUCT(CollectionsSetData, (), (SetNumber, CardNumber, CardStarsCount, CardIsGolden))

class CollectionsSetContainer final : public Balance::TableContainer<CollectionsSetData> {
public:
    static constexpr const char* TableName = "Collectable.Set";
    using TableContainer::TableContainer;
    std::vector<CollectionsSetData> Get(int setNumber) const {
        return Balance::RowsBy(Rows(), &CollectionsSetData::SetNumber, setNumber);
    }
};

// What a complete book gives, and what a complete set does. Both have a second table for the second book.
struct CollectableBookRewardsData {
    std::string CollectableID;
    Rewards::MainRewardType RewardType{};
    std::string AmountReward;
};
BOOST_DESCRIBE_STRUCT(CollectableBookRewardsData, (), (CollectableID, RewardType, AmountReward))

struct CollectableCollectionsRewardsData {
    std::string CollectableID;
    int CollectionIndex = 0;
    Rewards::MainRewardType RewardType{};
    std::string AmountReward;
};
BOOST_DESCRIBE_STRUCT(CollectableCollectionsRewardsData, (),
                      (CollectableID, CollectionIndex, RewardType, AmountReward))

template <class Reward>
class CollectableRewardsContainer final : public Balance::TableContainer<Reward> {
public:
    static constexpr bool MayBeEmpty = false;
    using Balance::TableContainer<Reward>::TableContainer;
    // The rows of the first album in the table, which all albums use.
    std::vector<Reward> GetFirst() const {
        const auto& rows = this->Rows();
        return Balance::RowsBy(rows, &Reward::CollectableID, rows.front().CollectableID);
    }
};

using CollectableBookRewardsContainer = CollectableRewardsContainer<CollectableBookRewardsData>;
using CollectableCollectionRewardsContainer = CollectableRewardsContainer<CollectableCollectionsRewardsData>;

struct CollectableRewardTables {
    static constexpr const char* Book = "Collectable.Book";
    static constexpr const char* Sets = "Collectable.CollectionsRewards";
    static constexpr const char* LaterBook = "Collectable.NGBook";
    static constexpr const char* LaterSets = "Collectable.NGCollectionsRewards";
};

// A chest that stars can buy.
struct ExchangeCardsData {
    std::string CollectableID;
    Rewards::MainRewardType RewardType{};
    int ExchangePrice = 0;
};
BOOST_DESCRIBE_STRUCT(ExchangeCardsData, (), (CollectableID, RewardType, ExchangePrice))

class ExchangeCardsContainer final : public Balance::TableContainer<ExchangeCardsData> {
public:
    static constexpr const char* TableName = "Collectable.ExchangeCards";
    using TableContainer::TableContainer;
    std::vector<ExchangeCardsData> Get(const std::string& collectableId) const {
        return Balance::RowsBy(Rows(), &ExchangeCardsData::CollectableID, collectableId);
    }
};

}
