#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "features/eventbar/CardEventProbabilitiesData.hpp"
#include "rewards/lucky/ILuckyService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "savesystem/IPlayerSaveLoadService.hpp"

namespace Rewards {

class LuckyService final : public engine::Object, public ILuckyService {
public:
    engine::Task<> HandleLucky(std::string luckyPlace, LuckyTransactionType transactionType, int multiplier,
                               std::string claim) override;
    engine::Task<> HandleInAppLucky(std::string productId, std::string claim) override;
    const std::vector<Features::EventBar::CardEventProbabilitiesData>&
    CardsEventsProbabilities() const override {
        return _cardsEventsProbabilities;
    }
    void SetupCardsProbabilities() override;
    engine::Task<> IncreaseLuckyFromBag() override;
    bool HasLucky() const override { return GetCountLucky() > 0; }
    bool CanSubtractLucky() const override { return _canSubtractLucky; }
    void SetCanSubtractLucky(bool canSubtract) override { _canSubtractLucky = canSubtract; }
    std::int64_t GetCountLucky() const override { return _wallet->Lucky.Balance.Value(); }

private:
    static constexpr int MAX_LUCKY_COUNT = 5;

    // Changes the counter by count times multiplier. What count alone would carry past the maximum goes into
    // the bag, whether it is added or subtracted.
    engine::Task<> ChangeCounter(int count, int multiplier, LuckyTransactionType type, std::string claim);
    void KeepOverflow(std::int64_t balance, int count);
    std::optional<Account::Change> DecideAddition(std::int64_t balance, std::int64_t count) const;
    std::optional<Account::Change> DecideSubtraction(std::int64_t balance, std::int64_t count) const;

    bool _canSubtractLucky = true;
    std::vector<Features::EventBar::CardEventProbabilitiesData> _cardsEventsProbabilities;
    engine::Inject<Wallet> _wallet;
    engine::Inject<ILuckyBag> _luckyBag;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<SaveSystem::IPlayerSaveLoadService> _playerSaveLoadService;
};

}
