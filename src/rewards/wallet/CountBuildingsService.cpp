#include "rewards/wallet/CountBuildingsService.hpp"

#include "logging/Log.hpp"

namespace Rewards {

using namespace engine;

Task<> CountBuildingsService::AddCrowns(std::int64_t starsCount, Foundation::MetaData metaData) {
    co_await _wallet->Crown.AddDecided(
        [starsCount, metaData](std::int64_t crowns) -> std::optional<Account::Change> {
            if (crowns + starsCount >= 0)
                return Account::Change{starsCount, metaData};
            Log::Gameplay::Warn("Cant remove stars cuz of 0 valeu");
            return std::nullopt;
        });
}

}
