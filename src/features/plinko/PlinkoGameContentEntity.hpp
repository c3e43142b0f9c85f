#pragma once

#include "engine/animation/Tween.hpp"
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
    void CountBallsOnButton(std::int64_t balls);
    void ShowBallsOnButton(std::int64_t balls);
    // Ends when the player is out of the mode, if he was in it.
    engine::Task<> ExitGameMode();

    engine::Share<Rewards::Account> _balls;
    std::int64_t _ballsOnButton = 0;
    engine::Tween _ballsCount;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Presentation::IIconService> _iconService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
};

// Makes the event known to the calendar, with its tables, its mode and its panels.
void AddPlinko();

}
