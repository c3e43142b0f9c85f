#pragma once

#include "features/competitions/ITournamentGameContentEntity.hpp"
#include "features/competitions/tournament/TournamentService.hpp"
#include "features/globalevents/GameContentEntity.hpp"

namespace Features::Competitions {

class TournamentWarmupEntity final : public GlobalEvents::WarmupEntityOf<TournamentDefinitionsContainer> {
public:
    using WarmupEntityOf::WarmupEntityOf;
    engine::Task<bool> WarmupGoogleSheets(engine::CancellationToken token) override;
    engine::Task<bool> WarmupUI(engine::CancellationToken token) override;
    const TournamentTypeSettings& Type() const { return *_type; }

private:
    const TournamentTypeSettings* _type = nullptr;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
};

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
    engine::Task<> WaitUntilPlayerRests(engine::CancellationToken token);
    engine::Task<> OpenWindowFirstTime();
};

}
