#include "features/offers/tables/OfferTables.hpp"

#include "balance/BalanceTables.hpp"
#include "balance/BundleRewardsContainer.hpp"

namespace Features::Offers {

using Balance::BalanceTables;

void AddOfferTables() {
    BalanceTables::AddAll<OfferPackDefinitionContainer, OfferSnakeDefinitionContainer,
                          OfferPillarDefinitionContainer, OfferPickOneDefinitionContainer,
                          OfferOnePlusTwoDefinitionContainer, OfferStarterPackDefinitionContainer>();
    for (const char* name : {OfferPackProductsContainer::Packs, OfferPackProductsContainer::StarterPacks})
        BalanceTables::Add<OfferPackProductsContainer>(name);
    for (const char* name : {OfferStepsContainer::Snake, OfferStepsContainer::Pillar})
        BalanceTables::Add<OfferStepsContainer>(name);
    for (const char* name : {"OfferStarterPack.Bundles", "OfferPacks.Bundles", "OfferSnake.Reward",
                             "OfferPillar.Reward", "OfferPickOne.Reward", "Offer1+2.Reward"})
        BalanceTables::Add<Balance::BundleRewardsContainer>(name);
}

std::vector<OfferStepData> OfferStepsContainer::Get(const std::string& id) const {
    std::vector<Row> chain;
    std::ranges::copy_if(Rows(), std::back_inserter(chain), [&](const Row& row) { return row.ID == id; });
    for (Row& step : chain)
        if (Foundation::ParseExtension::IsFieldEmpty(step.ProductId))
            step.ProductId.clear();
    return chain;
}

const OfferPickOneDefinitionData*
OfferPickOneDefinitionContainer::GetByProductId(const std::string& productId) const {
    const auto row = std::ranges::find_if(Rows(), [&](const Row& each) {
        const auto products = each.Products();
        return std::ranges::find(products, productId) != products.end();
    });
    return row == Rows().end() ? nullptr : &*row;
}

}
