#pragma once

#include "features/globalevents/DefinitionContainer.hpp"
#include "features/globalevents/DefinitionData.hpp"

namespace Features::Offers {

// Makes the offers' tables known.
void AddOfferTables();

// An offer that sells one product. The starter pack has the same rows in a table of its own.
struct OfferPackProductsData {
    std::string ID; // of the run's content
    std::string ProductId;
    std::string BundleRewardId;
    int Amount = 0; // of purchases in one run
};
BOOST_DESCRIBE_STRUCT(OfferPackProductsData, (), (ID, ProductId, BundleRewardId, Amount))

class OfferPackProductsContainer final : public Balance::TableContainer<OfferPackProductsData> {
public:
    static constexpr const char* Packs = "OfferPacks.Products";
    static constexpr const char* StarterPacks = "OfferStarterPack.Products";

    explicit OfferPackProductsContainer(std::vector<Row> rows)
        : TableContainer(LastOfEach(&Row::ID, std::move(rows))) {}
    const Row* Get(const std::string& id) const { return FindBy(&Row::ID, id); }
    const Row* GetByProductId(const std::string& productId) const {
        return FindBy(&Row::ProductId, productId);
    }
};

// A step of a chain. It is free without a product: the table has "-" there.
struct OfferStepData {
    std::string ID; // of the run's content
    std::string ProductId;
    std::string BundleRewardId;
    std::string BackgroundPath;
};
BOOST_DESCRIBE_STRUCT(OfferStepData, (), (ID, ProductId, BundleRewardId, BackgroundPath))

class OfferStepsContainer final : public Balance::TableContainer<OfferStepData> {
public:
    static constexpr const char* Snake = "OfferSnake.Products";
    static constexpr const char* Pillar = "OfferPillar.Products";
    static constexpr bool MayBeEmpty = false;

    using TableContainer::TableContainer;
    // The chain, in the table's order.
    std::vector<Row> Get(const std::string& id) const;
    const Row* GetByProductId(const std::string& productId) const {
        return FindBy(&Row::ProductId, productId);
    }
};

// Three bundles, of which the player buys one or all.
struct OfferPickOneDefinitionData : GlobalEvents::DefinitionData {
    std::string ProductId_0, BundleRewardId_0;
    std::string ProductId_1, BundleRewardId_1;
    std::string ProductId_2, BundleRewardId_2;
    std::string ProductId_All;

    std::vector<std::string> Products() const {
        return {ProductId_0, ProductId_1, ProductId_2, ProductId_All};
    }
    std::vector<std::string> Bundles() const {
        return {BundleRewardId_0, BundleRewardId_1, BundleRewardId_2};
    }
};
BOOST_DESCRIBE_STRUCT(OfferPickOneDefinitionData, (GlobalEvents::DefinitionData),
                      (ProductId_0, BundleRewardId_0, ProductId_1, BundleRewardId_1, ProductId_2,
                       BundleRewardId_2, ProductId_All))

class OfferPickOneDefinitionContainer final
    : public GlobalEvents::DefinitionContainer<OfferPickOneDefinitionData> {
public:
    static constexpr const char* TableName = "OfferPickOne.Definition";
    explicit OfferPickOneDefinitionContainer(std::vector<Row> rows)
        : DefinitionContainer(LastOfEach(&Row::ID, std::move(rows))) {}
    const Row* GetByProductId(const std::string& productId) const;
};

// A bundle that is sold, and two more that come free with it.
struct OfferOnePlusTwoDefinitionData : GlobalEvents::DefinitionData {
    std::string BundleRewardId_0, BundleRewardId_1, BundleRewardId_2;
    std::string ProductId;

    std::vector<std::string> Bundles() const {
        return {BundleRewardId_0, BundleRewardId_1, BundleRewardId_2};
    }
};
BOOST_DESCRIBE_STRUCT(OfferOnePlusTwoDefinitionData, (GlobalEvents::DefinitionData),
                      (BundleRewardId_0, BundleRewardId_1, BundleRewardId_2, ProductId))

class OfferOnePlusTwoDefinitionContainer final
    : public GlobalEvents::DefinitionContainer<OfferOnePlusTwoDefinitionData> {
public:
    static constexpr const char* TableName = "Offer1+2.Definition";
    explicit OfferOnePlusTwoDefinitionContainer(std::vector<Row> rows)
        : DefinitionContainer(LastOfEach(&Row::ID, std::move(rows))) {}
    const Row* GetByProductId(const std::string& productId) const {
        return FindBy(&Row::ProductId, productId);
    }
};

// Of the kinds whose definition says no more than when they start.
template <const char* Name>
class OfferDefinitionContainer final
    : public GlobalEvents::DefinitionContainer<GlobalEvents::DefinitionData> {
public:
    static constexpr const char* TableName = Name;
    using DefinitionContainer::DefinitionContainer;
};
inline constexpr char packDefinitions[] = "OfferPacks.Definition";
inline constexpr char snakeDefinitions[] = "OfferSnake.Definition";
inline constexpr char pillarDefinitions[] = "OfferPillar.Definition";
using OfferPackDefinitionContainer = OfferDefinitionContainer<packDefinitions>;
using OfferSnakeDefinitionContainer = OfferDefinitionContainer<snakeDefinitions>;
using OfferPillarDefinitionContainer = OfferDefinitionContainer<pillarDefinitions>;

struct OfferStarterPackDefinitionData {
    std::string ID;
    // The kingdoms in which it is offered on the first day.
    int StartLocationNumber = 0;
    int EndLocationNumber = 0;
    std::string VisualType;
};
BOOST_DESCRIBE_STRUCT(OfferStarterPackDefinitionData, (),
                      (ID, StartLocationNumber, EndLocationNumber, VisualType))

class OfferStarterPackDefinitionContainer final
    : public Balance::TableContainer<OfferStarterPackDefinitionData> {
public:
    static constexpr const char* TableName = "OfferStarterPack.Definition";
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
    const Row* Get(const std::string& id) const { return FindLastBy(&Row::ID, id); }
};

}

namespace Foundation {

inline constexpr ColumnName offerStepColumns[]{{"BackgroundPath", "BackgroundIconPath"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Features::Offers::OfferStepData>{offerStepColumns};

}
