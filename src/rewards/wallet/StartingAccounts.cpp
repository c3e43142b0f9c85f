#include "rewards/wallet/StartingAccounts.hpp"

namespace Rewards {

using engine::Task;

Task<> StartingAccount::ResolveDefaultValue() {
    return Add(StartAmount(), Foundation::MetaDataCreator::Create("StartConfig", "Set"));
}

std::int64_t MoneyAccount::StartAmount() const { return _gameConfigProvider->GameConfigData().StartMoney; }

// A new player couldn't begin without any, so a table that gives none is mistaken.
std::int64_t EnergyAccount::StartAmount() const {
    const std::int64_t amount = _gameConfigProvider->GameConfigData().StartEnergy;
    return amount > 0 ? amount : 50;
}

}
