/*
 * Limits how many shields the player can gain. The limit comes from the balance table, by the
 * advancement level that the crowns have reached, and is worked out again whenever the crowns
 * change.
 */
#include "rewards/wallet/ShieldsService.hpp"

#include "features/progression/KingdomAdvancementTables.hpp"

namespace Rewards {

using namespace engine;
using namespace Features::Progression;

void ShieldsService::Initialize() {
    // A second call would otherwise leave two handlers on the crowns.
    _subscriptions.Clear();
    _subscriptions +=
        _wallet->Crown.Balance.OnValueChanged([this](std::int64_t) { UpdateMaxCountShields(); });
    UpdateMaxCountShields();
}

void ShieldsService::UpdateMaxCountShields() {
    const int level = _kingdomAdvancementDataService->ReachedLevel(
        KingdomAdvancementCardType::Shield_capacity, _wallet->Crown.Balance.Value());
    _maxShield =
        Balance::TableOf<KingdomAdvancementShieldsContainer>(*_globalBalanceService).Get(level).Count;
}

Task<> ShieldsService::AddShields(std::int64_t count, Foundation::MetaData metaData) {
    co_await _wallet->Shields.AddDecided([this, count, metaData](std::int64_t shields) {
        // With a limit of 5 and 4 shields held, adding 3 gives 1. Where more are held than the
        // limit allows, the room is 0 and not negative, so adding never takes shields away.
        const std::int64_t room = std::max<std::int64_t>(_maxShield - shields, 0);
        return Account::Change{std::min(count, room), metaData};
    });
}

Task<> ShieldsService::RemoveShields(std::int64_t count, Foundation::MetaData metaData) {
    return _wallet->Shields.Sub(count, std::move(metaData));
}

}
