/*
 * Describes the four balance tables behind the cards: which cards exist, what they are called, and
 * how much energy and how many shields a level gives. The data service joins the first two by card
 * type as it builds the cards; the value service looks up the other two by level. The row types
 * are described for reflection, and at the end their fields are matched to the columns of the
 * stored tables.
 */
#pragma once

#include "balance/TableContainer.hpp"
#include "features/progression/KingdomAdvancementCardData.hpp"

namespace Features::Progression {

// A card: its feature's level, and the crowns that unlock it.
struct KingdomCardAdvancementProgressData {
    KingdomAdvancementCardType CardType{};
    // Becomes the card's Level, by which a saved claim finds its card again; renumbered rows take
    // over the claims of others.
    int UpgradeNumber = 0;
    int Goal = 0;
    Rewards::MainRewardType RewardType{};
    int CountReward = 0;
};
BOOST_DESCRIBE_STRUCT(KingdomCardAdvancementProgressData, (),
                      (CardType, UpgradeNumber, Goal, RewardType, CountReward))

class KingdomCardAdvancementProgressContainer final
    : public Balance::TableContainer<KingdomCardAdvancementProgressData> {
public:
    // A type can have many rows here, one for each level, so unlike the tables below this one
    // isn't passed through OneOfEach.
    static constexpr const char* TableName = "KingdomAdvancement.Progress";
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
};

// What the cards of a feature are called.
struct KingdomAdvancementMainNetworkData {
    KingdomAdvancementCardType CardType{};
    std::string CardName;
    std::string CardDescription;
};
BOOST_DESCRIBE_STRUCT(KingdomAdvancementMainNetworkData, (), (CardType, CardName, CardDescription))

class KingdomAdvancementMainContainer final
    : public Balance::TableContainer<KingdomAdvancementMainNetworkData> {
public:
    static constexpr const char* TableName = "KingdomAdvancement.Main";
    static constexpr bool MayBeEmpty = false;
    explicit KingdomAdvancementMainContainer(std::vector<Row> rows)
        : TableContainer(OneOfEach(TableName, &Row::CardType, std::move(rows))) {}
    // Null for a type without a row; BuildCards then warns and leaves the name empty.
    const KingdomAdvancementMainNetworkData* Get(KingdomAdvancementCardType cardType) const {
        return FindBy(&KingdomAdvancementMainNetworkData::CardType, cardType);
    }
};

struct KingdomAdvancementCapacityEnergyNetworkData {
    int Level = 0;
    int EnergyForTimer = 0; // for each refill
    int Capacity = 0;
};
BOOST_DESCRIBE_STRUCT(KingdomAdvancementCapacityEnergyNetworkData, (), (Level, EnergyForTimer, Capacity))

class KingdomAdvancementCapacityEnergyContainer final
    : public Balance::TableContainer<KingdomAdvancementCapacityEnergyNetworkData> {
public:
    static constexpr const char* TableName = "KingdomAdvancement.EnergyCapacityAdvancement";
    static constexpr bool MayBeEmpty = false;
    explicit KingdomAdvancementCapacityEnergyContainer(std::vector<Row> rows)
        : TableContainer(OneOfEach(TableName, &Row::Level, std::move(rows))) {}
    // Gives a reference and goes by NearestBy, so a caller has no null to check, unlike with the
    // names.
    const KingdomAdvancementCapacityEnergyNetworkData& Get(int level) const {
        return NearestBy(&KingdomAdvancementCapacityEnergyNetworkData::Level, level);
    }
};

struct KingdomAdvancementShieldsNetworkData {
    int Level = 0;
    int Count = 0;
};
BOOST_DESCRIBE_STRUCT(KingdomAdvancementShieldsNetworkData, (), (Level, Count))

class KingdomAdvancementShieldsContainer final
    : public Balance::TableContainer<KingdomAdvancementShieldsNetworkData> {
public:
    static constexpr const char* TableName = "KingdomAdvancement.ShieldCardAdvancement";
    static constexpr bool MayBeEmpty = false;
    explicit KingdomAdvancementShieldsContainer(std::vector<Row> rows)
        : TableContainer(OneOfEach(TableName, &Row::Level, std::move(rows))) {}
    const KingdomAdvancementShieldsNetworkData& Get(int level) const {
        return NearestBy(&KingdomAdvancementShieldsNetworkData::Level, level);
    }
};

}

namespace Foundation {
// The first of each pair is the field's name as text, which the compiler doesn't check against the
// struct: rename both together.
inline constexpr ColumnName advancementProgressColumns[]{{"CardType", "Card_type"},
                                                         {"UpgradeNumber", "Upgrade_number"},
                                                         {"RewardType", "Reward_type"},
                                                         {"CountReward", "Count_reward"}};
// A specialization must stand in this namespace and come before the first use of columnNames for
// its row type, so it belongs in this header.
template <>
inline constexpr std::span<const ColumnName>
    columnNames<Features::Progression::KingdomCardAdvancementProgressData>{advancementProgressColumns};
inline constexpr ColumnName advancementMainColumns[]{
    {"CardType", "Card_type"}, {"CardName", "Card_name"}, {"CardDescription", "Card_description"}};
template <>
inline constexpr std::span<const ColumnName>
    columnNames<Features::Progression::KingdomAdvancementMainNetworkData>{advancementMainColumns};
// Serves the energy and the shield table alike, as both keep their level in the same column.
inline constexpr ColumnName advancementLevelColumns[]{{"Level", "Level_card"}};
template <>
inline constexpr std::span<const ColumnName>
    columnNames<Features::Progression::KingdomAdvancementCapacityEnergyNetworkData>{advancementLevelColumns};
template <>
inline constexpr std::span<const ColumnName>
    columnNames<Features::Progression::KingdomAdvancementShieldsNetworkData>{advancementLevelColumns};
}
