#include "rewards/lucky/LuckyService.hpp"

#include "balance/PriceText.hpp"
#include "features/eventbar/CardEventProbabilitiesDataContainer.hpp"
#include "features/shop/ShopProductsContainer.hpp"
#include "logging/Log.hpp"
#include "rewards/RewardTables.hpp"

namespace Rewards {

using namespace engine;
using Features::EventBar::CardEventProbabilitiesDataContainer;
using Features::Shop::ShopProductsContainer;
using Foundation::MetaDataCreator;

Task<> LuckyService::HandleLucky(std::string luckyPlace, LuckyTransactionType transactionType, int multiplier,
                                 std::string claim) {
    Log::Balance::Debug("Lucky {} {} {}", NameOf(transactionType), luckyPlace, multiplier);
    const auto* row = TableOf<LuckyNetworkContainer>(*_globalBalanceService).Get(luckyPlace);
    if (!row)
        throw std::out_of_range("Balance.Lucky has no place " + luckyPlace);
    co_await ChangeCounter(row->Count, multiplier, transactionType, std::move(claim));
    SetupCardsProbabilities();
}

Task<> LuckyService::HandleInAppLucky(std::string productId, std::string claim) {
    const auto* product = TableOf<ShopProductsContainer>(*_globalBalanceService).Get(productId);
    if (!product)
        throw std::out_of_range("Shop.ShopProducts has no product " + productId);
    const float price = Balance::PriceIn(product->Price);
    const int count =
        TableOf<InAppLuckyNetworkContainer>(*_globalBalanceService).GetInAppLuckyCount("InAppLucky", price);
    co_await ChangeCounter(count, 1, LuckyTransactionType::Add, std::move(claim));
    SetupCardsProbabilities();
    Log::Balance::Debug("InAppLucky | price product: {} | count lucky to add: {}", price, count);
}

void LuckyService::SetupCardsProbabilities() {
    _cardsEventsProbabilities =
        TableOf<CardEventProbabilitiesDataContainer>(*_globalBalanceService).Get(HasLucky());
}

Task<> LuckyService::ChangeCounter(int count, int multiplier, LuckyTransactionType type, std::string claim) {
    co_await _wallet->Lucky.AddDecided([this, count, multiplier, type, claim](std::int64_t balance) {
        KeepOverflow(balance, count);
        const std::int64_t amount = std::int64_t(count) * multiplier;
        auto change = type == LuckyTransactionType::Add ? DecideAddition(balance, amount)
                                                        : DecideSubtraction(balance, amount);
        if (change)
            change->CallId = claim;
        return change;
    });
}

void LuckyService::KeepOverflow(std::int64_t balance, int count) {
    if (balance + count < MAX_LUCKY_COUNT)
        return;
    _luckyBag->AddToBag(static_cast<int>(balance + count - MAX_LUCKY_COUNT));
    _playerSaveLoadService->Save();
}

std::optional<Account::Change> LuckyService::DecideAddition(std::int64_t balance, std::int64_t count) const {
    if (balance + count < MAX_LUCKY_COUNT)
        return Account::Change{count, MetaDataCreator::Create("Add lucky ", count)};
    return Account::Change{std::max<std::int64_t>(MAX_LUCKY_COUNT - balance, 0),
                           MetaDataCreator::Create("Add lucky", 15)};
}

std::optional<Account::Change> LuckyService::DecideSubtraction(std::int64_t balance,
                                                               std::int64_t count) const {
    if (!_canSubtractLucky || balance <= 0)
        return std::nullopt;
    if (balance > count)
        return Account::Change{-count, MetaDataCreator::Create("Subtract lucky ", count)};
    return Account::Change{-balance, MetaDataCreator::Create("Add lucky", static_cast<double>(balance))};
}

Task<> LuckyService::IncreaseLuckyFromBag() {
    int amount = 0;
    try {
        co_await _wallet->Lucky.AddDecided(
            [this, &amount](std::int64_t balance) -> std::optional<Account::Change> {
                const std::int64_t room = std::max<std::int64_t>(MAX_LUCKY_COUNT - balance, 0);
                amount = static_cast<int>(std::min<std::int64_t>(room, _luckyBag->CountLucky()));
                if (amount == 0)
                    return std::nullopt;
                _luckyBag->RemoveFromBag(amount);
                return Account::Change{amount, MetaDataCreator::Create("Add lucky from bag", amount)};
            });
    } catch (const WalletRefusedError&) {
        _luckyBag->AddToBag(amount);
        throw;
    }
    _playerSaveLoadService->Save();
}

}
