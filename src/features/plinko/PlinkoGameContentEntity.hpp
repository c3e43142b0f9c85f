#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/globalevents/IOwingRun.hpp"
#include "features/plinko/PlinkoWarmupEntity.hpp"
#include "presentation/icons/IIconService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::Plinko {

// While it is on, the player has balls to drop, and a button on the table leads to their board.
class PlinkoGameContentEntity final : public GlobalEvents::GameContentEntityOf<PlinkoWarmupEntity>,
                                      public GlobalEvents::IOwingRun {
public:
    static constexpr const char* ShopTable = "Plinko.Shop";

    using GameContentEntityOf::GameContentEntityOf;

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> LoadRecord() override;
    engine::Task<> PayRest() override;
    engine::Task<> ProcessInitializationLogic() override;
    engine::Task<> ProcessDeactivationLogic() override;

    engine::Task<> InstallBalls();
    engine::Task<engine::Share<Rewards::Account>> OpenPurse();
    engine::Task<> GiveFirstBalls();
    // Ends when the player is out of the mode, if he was in it.
    engine::Task<> ExitGameMode();

    engine::Share<Rewards::Account> _balls;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Presentation::IIconService> _iconService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
};

// Makes the event known to the calendar, with its tables, its mode and its panels.
void AddPlinko();

}
