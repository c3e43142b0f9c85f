#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/progression/IKingdomAdvancementCardValueService.hpp"

namespace Features::Progression {

class KingdomAdvancementCardValueService final : public engine::Object,
                                                 public IKingdomAdvancementCardValueService {
public:
    double GetCardValue(const KingdomAdvancementCardData& data) const override;
    std::string GetTextRewardFormat(const KingdomAdvancementCardData& data,
                                    const std::string& text) const override;

private:
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
};

}
