#include "rewards/wallet/StartingAccounts.hpp"

namespace Rewards {

using engine::Task;

Task<> StartingAccount::ResolveDefaultValue() {
    return Add(StartAmount(), Foundation::MetaDataCreator::Create("StartConfig", "Set"));
}

std::int64_t MoneyAccount::StartAmount() const { return _gameConfigProvider->GameConfigData().StartMoney; }
std::int64_t EnergyAccount::StartAmount() const { return _gameConfigProvider->GameConfigData().StartEnergy; }

}
