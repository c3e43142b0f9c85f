#pragma once

#include "balance/TableContainer.hpp"
#include "engine/base/OrderedMap.hpp"
#include "features/shop/ShopOffersData.hpp"
#include "features/shop/ShopSectionsData.hpp"

namespace Features::Shop {

// Makes the shop's tables known.
void AddShopTables();

// The cards of the main shop by their section, both in the table's order.
class ShopSectionsContainer final : public Balance::TableContainer<ShopSectionsData> {
public:
    static constexpr const char* TableName = "Shop.ShopSections";
    static constexpr bool MayBeEmpty = false;
    explicit ShopSectionsContainer(std::vector<ShopSectionsData> rows);
    const engine::OrderedMap<std::string, std::vector<ShopSectionsData>>& Get() const { return _sections; }

private:
    engine::OrderedMap<std::string, std::vector<ShopSectionsData>> _sections;
};

class ShopOffersContainer final : public Balance::TableContainer<ShopOffersData> {
public:
    static constexpr const char* TableName = "Shop.ShopOffersTop";
    static constexpr bool MayBeEmpty = false;
    explicit ShopOffersContainer(std::vector<ShopOffersData> rows)
        : TableContainer(LastOfEach(&ShopOffersData::ID, std::move(rows))) {}
    const std::vector<ShopOffersData>& Get() const { return Rows(); }
};

// A card in the small shop of an event's mode.
struct MiniShopData {
    std::string ProductId;
    std::string IconPath;
    bool Popular = false;
    bool BestOffer = false;
    int Amount = 0; // of purchases
    Rewards::MainRewardType RewardType{};
    std::string RewardValue;
};
BOOST_DESCRIBE_STRUCT(MiniShopData, (),
                      (ProductId, IconPath, Popular, BestOffer, Amount, RewardType, RewardValue))

class MiniShopContainer final : public Balance::TableContainer<MiniShopData> {
public:
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
    const std::vector<MiniShopData>& Get() const { return Rows(); }
    const MiniShopData* GetByProductId(const std::string& id) const {
        return FindBy(&MiniShopData::ProductId, id);
    }
};

// What a product brings in one kingdom.
struct CustomProductRewardsByBiomeData {
    std::string ProductId; // one row names it for all
    int BiomeNumber = 0;
    std::int64_t Amount = 0;
};
BOOST_DESCRIBE_STRUCT(CustomProductRewardsByBiomeData, (), (ProductId, BiomeNumber, Amount))

class CustomProductRewardsByBiomeContainer final
    : public Balance::TableContainer<CustomProductRewardsByBiomeData> {
public:
    static constexpr const char* BlackJackEnergy = "AdsBiomReward.BlackJackEnergyReward";
    static constexpr const char* BuildMetaMoney = "AdsBiomReward.BuildMetaMoneyReward";
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
    std::int64_t AmountIn(int kingdom) const {
        return NearestBy(&CustomProductRewardsByBiomeData::BiomeNumber, kingdom).Amount;
    }
    // None when no row names it.
    const std::string* GetProductId() const;
};

}

namespace Foundation {
inline constexpr ColumnName shopOffersColumns[]{{"Duration", "DurationInMinutes"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Features::Shop::ShopOffersData>{shopOffersColumns};
inline constexpr ColumnName productRewardsColumns[]{{"BiomeNumber", "NumberBiome"},
                                                    {"Amount", "CoinsAmount"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Features::Shop::CustomProductRewardsByBiomeData>{
    productRewardsColumns};
}
