#include "features/offers/restore/InAppRestoreService.hpp"

#include "balance/BundleRewardsContainer.hpp"
#include "boot/GameModeStateMachine.hpp"
#include "boot/start/StartPlan.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/offers/choices/OfferChoiceGameContentEntities.hpp"
#include "features/offers/restore/BlackJackRestoredScenario.hpp"
#include "features/shop/ShopTables.hpp"
#include "logging/Log.hpp"

namespace Features::Offers {

using namespace engine;
using namespace Rewards;
using namespace Shop;
using Balance::TableOf;

void InstallRestore(Scope& scope) {
    scope.Bind<InAppRestoreService, IInAppRestoreService>();
    scope.Get<Boot::StartPlan>().At(Boot::StartMoment::TableScenarios, &IInAppRestoreService::Initialize);
}

void InAppRestoreService::Initialize(CancellationToken token) {
    std::vector<RestoredPurchase> purchases;
    for (const auto& [purchaseId, productId] : _store->OpenPurchases())
        if (SharedReward reward = RewardOf(productId))
            purchases.push_back({purchaseId, std::move(reward)});
    if (!purchases.empty())
        GiveAtTable(std::move(purchases), std::move(token));
}

Task<> InAppRestoreService::GiveAtTable(std::vector<RestoredPurchase> purchases, CancellationToken token) {
    using Scenarios = BlackJack::IBlackJackCustomRewardsScenarioService;
    co_await _gameModesService->WaitForInitializationOf(Boot::GlobalState::LoadBlackJackState,
                                                        std::move(token));
    _gameModesService->BlackJack()
        ->ResolveWithId<Scenarios>(Scenarios::PreRewardsScenario)
        ->Keep(GlobalEvents::ContentType::Restore,
               _container->Create<BlackJackRestoredScenario>(std::move(purchases)));
}

SharedReward InAppRestoreService::RewardOf(const std::string& productId) const {
    const ShopProductsData* product = _shopDataService->GetProduct(productId);
    if (!product)
        return nullptr;
    try {
        if (SharedReward reward = RewardOf(*product))
            return reward;
        Log::Shop::Error("Nobody sells {} any more, its purchase waits", productId);
    } catch (const std::exception& error) {
        Log::Shop::Error("The purchase of {} waits: {}", productId, error.what());
    }
    return nullptr;
}

SharedReward InAppRestoreService::RewardOf(const ShopProductsData& product) const {
    using enum ProductPlacement;
    const std::string& id = product.ID;
    switch (product.Placement) {
    case AutoBattle_MiniShop:
        return MiniShopReward(MiniShopContainer::AutoBattle, id);
    case Plinko_MiniShop:
        return MiniShopReward(MiniShopContainer::Plinko, id);
    case BuildMeta_MiniShop:
        return KingdomReward<MoneyReward>(CustomProductRewardsByBiomeContainer::BuildMetaMoney);
    case BlackJack_MiniShop:
        return KingdomReward<EnergyReward>(CustomProductRewardsByBiomeContainer::BlackJackEnergy);
    case Offer_OnePlusTwo:
        return OnePlusTwoReward(id);
    case Offer_PickOne:
        return PickedReward(id);
    case Offer_Pillar:
        return StepReward(OfferStepsContainer::Pillar, "OfferPillar.Reward", id);
    case Offer_Snake:
        return StepReward(OfferStepsContainer::Snake, "OfferSnake.Reward", id);
    case Offer_Pack:
        return PackReward(id);
    case Shop_Sections:
        return SectionReward(id);
    case Shop_Offers:
        return TopOfferReward(id);
    case None:
        break;
    }
    Log::Shop::Error("Cant restore inapp for {0}, undefined placement {1}", ToJsonText(product),
                     NameOf(product.Placement));
    return nullptr;
}

SharedReward InAppRestoreService::MiniShopReward(const char* table, const std::string& productId) const {
    const auto* row = TableOf<MiniShopContainer>(*_globalBalanceService, table).GetByProductId(productId);
    return row ? _rewardTypeExtensions->CreateReward(row->RewardType, row->RewardValue) : nullptr;
}

template <class Reward>
SharedReward InAppRestoreService::KingdomReward(const char* table) const {
    const auto* row = TableOf<CustomProductRewardsByBiomeContainer>(*_globalBalanceService, table)
                          .Get(_biomeService->GetCurrentKingdomLevel());
    return row ? std::make_shared<Reward>(row->Amount) : nullptr;
}

SharedReward InAppRestoreService::PackReward(const std::string& productId) const {
    for (const auto& [products, bundles] :
         {std::pair{OfferPackProductsContainer::Packs, "OfferPacks.Bundles"},
          {OfferPackProductsContainer::StarterPacks, "OfferStarterPack.Bundles"}})
        if (const auto* row = TableOf<OfferPackProductsContainer>(*_globalBalanceService, products)
                                  .GetByProductId(productId))
            return Bundle(bundles, {row->BundleRewardId});
    return nullptr;
}

SharedReward InAppRestoreService::StepReward(const char* table, const char* bundles,
                                             const std::string& productId) const {
    const auto* step = TableOf<OfferStepsContainer>(*_globalBalanceService, table).GetByProductId(productId);
    return step ? Bundle(bundles, {step->BundleRewardId}) : nullptr;
}

SharedReward InAppRestoreService::PickedReward(const std::string& productId) const {
    const auto* offer =
        TableOf<OfferPickOneDefinitionContainer>(*_globalBalanceService).GetByProductId(productId);
    if (!offer)
        return nullptr;
    const auto products = offer->Products(), bundles = offer->Bundles();
    const auto picked = std::size_t(std::ranges::find(products, productId) - products.begin());
    return Bundle("OfferPickOne.Reward", picked < bundles.size() ? std::vector{bundles[picked]} : bundles);
}

SharedReward InAppRestoreService::OnePlusTwoReward(const std::string& productId) const {
    const auto* offer =
        TableOf<OfferOnePlusTwoDefinitionContainer>(*_globalBalanceService).GetByProductId(productId);
    if (!offer)
        return nullptr;
    return Bundle("Offer1+2.Reward",
                  IsCounted(*offer) ? std::vector{offer->BundleRewardId_0} : offer->Bundles());
}

// Then the two bundles that come with the paid one wait in the offer.
bool InAppRestoreService::IsCounted(const OfferOnePlusTwoDefinitionData& offer) const {
    const auto run = _globalEventsGameContentService->GetEntity<OfferOnePlusTwoGameContentEntity>();
    if (!run)
        return false;
    const auto& service = run->Container().Get<OfferOnePlusTwoService>();
    return service.IsOfferWasBought() && service.Definition().ProductId == offer.ProductId;
}

SharedReward InAppRestoreService::SectionReward(const std::string& productId) const {
    for (const auto& [title, products] : _shopDataService->GetSections())
        for (const ShopSectionsData& product : products)
            if (product.ProductId == productId)
                return _shopBalanceService->GetShopSectionProduct(product);
    return nullptr;
}

SharedReward InAppRestoreService::TopOfferReward(const std::string& productId) const {
    const auto& offers = _shopDataService->GetOffers();
    const auto offer = std::ranges::find(offers, productId, &ShopOffersData::ProductId);
    return offer == offers.end() ? nullptr : _shopBalanceService->GetShopOfferReward(*offer);
}

SharedReward InAppRestoreService::Bundle(const char* table, const std::vector<std::string>& bundleIds) const {
    const auto& bundles = TableOf<Balance::BundleRewardsContainer>(*_globalBalanceService, table);
    auto all = std::make_shared<BundleReward>();
    for (const std::string& id : bundleIds)
        std::ranges::move(_bundleRewardsService->CreateReward(id, bundles)->Rewards,
                          std::back_inserter(all->Rewards));
    _biomeMultiplierService->MultiplyShopRewards(*all);
    return all;
}

}
