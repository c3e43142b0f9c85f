#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/progression/IKingdomAdvancementCardValueService.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::Progression {

// Reads what a level is worth from the table of the card's own feature.
class KingdomAdvancementCardValueService final : public engine::Object,
                                                 public IKingdomAdvancementCardValueService {
public:
    static void AddTables();

    double GetCardValue(const KingdomAdvancementCardData& data) const override;
    std::string GetTextRewardFormat(const KingdomAdvancementCardData& data,
                                    const std::string& text) const override;
    std::string GetValueText(const KingdomAdvancementCardData& data) const override;

private:
    // What the player holds takes his crowns too: a claimed level counts less while a building is broken.
    int LevelToHold(const KingdomAdvancementCardData& data) const;

    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<IKingdomAdvancementDataService> _dataService;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
