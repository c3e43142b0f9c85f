#pragma once

#include "features/blackjack/rewards/PaidHands.hpp"
#include "features/competitions/ITournamentGameContentEntity.hpp"
#include "features/competitions/event/TournamentWarmupEntity.hpp"
#include "features/globalevents/GameContentEntity.hpp"

namespace Features::Competitions {

// A race for points among rivals who seem to play at the same time.
class TournamentGameContentEntity final : public GlobalEvents::GameContentEntityOf<TournamentWarmupEntity>,
                                          public ITournamentGameContentEntity {
public:
    using GameContentEntityOf::GameContentEntityOf;
    engine::Task<> ShowRewardsForTournament() override;

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> ProcessInitializationLogic() override;
    engine::Task<> ProcessDeactivationLogic() override;
    void StartClock();
    void CountRaids();
    // A hand that has won a raid promises its points, whatever becomes of that.
    void PromisePoints(const BlackJack::HandPrize& prize);
    engine::Task<> WaitUntilPlayerRests(engine::CancellationToken token);
    engine::Task<> OpenWindowFirstTime();
};

}
