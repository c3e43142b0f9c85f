#pragma once

#include "rewards/wallet/ICountBuildingsService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Rewards {

// The player's crowns, which count what he has built.
class CountBuildingsService final : public engine::Object, public ICountBuildingsService {
public:
    Foundation::IReadonlyProperty<std::int64_t>& Crowns() override { return _wallet->Crown.Balance; }
    engine::Task<> AddCrowns(std::int64_t starsCount, Foundation::MetaData metaData) override;
    engine::Task<> Update() override { return _wallet->Crown.Initialize(); }

private:
    engine::Inject<Wallet> _wallet;
};

}
