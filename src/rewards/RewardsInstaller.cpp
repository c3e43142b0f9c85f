/*
 * Sets up the rewards part of a scope: the tables first, then the services, most of them under an
 * interface as well as their class. The saves are added to the start plan once both types they
 * name are bound. Nothing is initialized here.
 */
#include "rewards/RewardsInstaller.hpp"

#include "boot/start/StartPlan.hpp"
#include "rewards/RewardTables.hpp"
#include "rewards/applying/BalanceRewardsService.hpp"
#include "rewards/applying/GlobalRewardsService.hpp"
#include "rewards/giveout/GiveoutRewardsService.hpp"
#include "rewards/giveout/RewardsPayment.hpp"
#include "rewards/giveout/RewardsStorage.hpp"
#include "rewards/lucky/LuckyBag.hpp"
#include "rewards/lucky/LuckyService.hpp"
#include "rewards/model/BiomeMultiplierService.hpp"
#include "rewards/model/EqualityService.hpp"
#include "rewards/model/MergerRewardsService.hpp"
#include "rewards/wallet/CountBuildingsService.hpp"
#include "rewards/wallet/MoneyService.hpp"
#include "rewards/wallet/ShieldsService.hpp"

namespace Rewards {

void InstallRewards(engine::Scope& scope) {
    // Goes first because services bound below, such as BalanceRewardsService, look up their rows
    // in these tables.
    RewardTables::Add();
    // Code here also injects Wallet by its class, as MoneyRewardsPlayer does, so the interface
    // alone wouldn't be enough.
    scope.Bind<Wallet, BackEnd::IWalletUpdater>();
    scope.Bind<ShieldsService, IShieldsService>();
    scope.Bind<CountBuildingsService, ICountBuildingsService>();
    scope.Bind<MoneyService, IMoneyService>();
    // Has no interface: BalanceRewardsService injects the class itself.
    scope.Bind<RewardTypeExtensions>();
    scope.Bind<EqualityService, IEqualityService>();
    scope.Bind<MergerRewardsService, IMergerRewardsService>();
    scope.Bind<BiomeMultiplierService, IBiomeMultiplierService>();
    scope.Bind<GlobalRewardsService, IGlobalRewardsService>();
    scope.Bind<BalanceRewardsService, IBalanceRewardsService>();
    scope.Bind<GiveoutSaveLoadService>();
    scope.Bind<RewardsStorage, IRewardsStorage>();
    scope.Bind<RewardsPayment>();
    scope.Bind<GiveoutRewardsService, IGiveoutRewardsService>();
    // The start plan has to be within reach of this scope by now, so it must be bound before
    // InstallRewards runs.
    scope.Get<Boot::StartPlan>().AddSave<GiveoutSaveLoadService, RewardsStorage>();
    scope.Bind<LuckyBag, ILuckyBag>();
    scope.Bind<LuckyService, ILuckyService>();
}

}
