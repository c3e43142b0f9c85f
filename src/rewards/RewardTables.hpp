/*
 * Declares the rows and containers of the reward tables. A container either names its table in
 * TableName or, for the coefficients, is added once for each of the names in RewardTables. Kingdom
 * lookups return a reference and so need at least one row, while the lookups by place can come
 * back without a match.
 */
#pragma once

#include "balance/TableCells.hpp"
#include "balance/TableContainer.hpp"

namespace Rewards {

struct RewardTables {
    static constexpr const char* GameCoefficients = "CoefficientBalance.Game";
    static constexpr const char* ShopCoefficients = "CoefficientBalance.Shop";
    static constexpr const char* ChestCoefficients = "CoefficientBalance.Chest";

    // Before the first of them is asked for.
    static void Add();
};

// How much rewards grow in a kingdom.
struct BiomeMultiplierData {
    int KingdomsLevel = 0;
    float Money = 0;
    int Energy = 1;

    // FromCells asks for its cells by these same names, so a renamed column has to change in both
    // places.
    static constexpr std::string_view Columns[]{"Kingdoms", "Money", "Energy"};
    static BiomeMultiplierData FromCells(const Balance::TableCells& cells);
};

class BiomeMultiplierDataContainer final : public Balance::TableContainer<BiomeMultiplierData> {
public:
    // Get returns a reference and can't report a missing row, so an empty table has to be refused
    // earlier.
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
    // A kingdom without a row of its own gets the nearest one instead of an error.
    const BiomeMultiplierData& Get(int kingdom) const {
        return NearestBy(&BiomeMultiplierData::KingdomsLevel, kingdom);
    }
};

// What completing a kingdom pays. The amounts stay texts, since an empty one pays nothing and "-" pays 0.
struct BuildMetaFinalRewardData {
    int KingdomNumber = 0;
    std::string Energy;
    std::string Money;
};
BOOST_DESCRIBE_STRUCT(BuildMetaFinalRewardData, (), (KingdomNumber, Energy, Money))

class BuildMetaFinalDataContainer final : public Balance::TableContainer<BuildMetaFinalRewardData> {
public:
    static constexpr const char* TableName = "BuildMeta.KingdomRewardsProgress";
    // Needed for the same reason as in the coefficient tables: Get has to have some row to return.
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
    const BuildMetaFinalRewardData& Get(int kingdomNumber) const {
        return NearestBy(&BuildMetaFinalRewardData::KingdomNumber, kingdomNumber);
    }
};

struct LuckyNetworkData {
    std::string LuckyPlace;
    int Count = 0;
};
BOOST_DESCRIBE_STRUCT(LuckyNetworkData, (), (LuckyPlace, Count))

class LuckyNetworkContainer final : public Balance::TableContainer<LuckyNetworkData> {
public:
    static constexpr const char* TableName = "Balance.Lucky";
    using TableContainer::TableContainer;
    // The last row of a place counts: with rows of 2 and then 5 for one place, the result has 5.
    // Callers have to check for null when the place has no row. GetInAppLuckyCount differs, as it
    // takes the first row that fits.
    const LuckyNetworkData* Get(const std::string& luckyPlace) const {
        return FindLastBy(&LuckyNetworkData::LuckyPlace, luckyPlace);
    }
};

// The luck that a purchase brings, by its price.
struct InAppLuckyNetworkData {
    std::string LuckyPlace;
    // Both ends are part of the band. A row that leaves both at 0 fits only a price of 0.
    float InAppMinPrice = 0;
    float InAppMaxPrice = 0;
    int CountLucky = 0;
};
BOOST_DESCRIBE_STRUCT(InAppLuckyNetworkData, (), (LuckyPlace, InAppMinPrice, InAppMaxPrice, CountLucky))

class InAppLuckyNetworkContainer final : public Balance::TableContainer<InAppLuckyNetworkData> {
public:
    static constexpr const char* TableName = "Balance.InAppLucky";
    using TableContainer::TableContainer;
    // 0, with a line in the log, for a price outside all bands.
    int GetInAppLuckyCount(const std::string& luckyPlace, float price) const;
};

}

namespace Foundation {
// Ties the field KingdomNumber to the column name LocationNumber. Energy and Money need no entry,
// as their names are the same in both.
inline constexpr ColumnName kingdomRewardColumns[]{{"KingdomNumber", "LocationNumber"}};
// Has to be visible before any code uses the column names of this row type, so it stays in the
// header beside the struct.
template <>
inline constexpr std::span<const ColumnName> columnNames<Rewards::BuildMetaFinalRewardData>{
    kingdomRewardColumns};
}
