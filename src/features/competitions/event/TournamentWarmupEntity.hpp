#pragma once

#include "features/competitions/tournament/TournamentTables.hpp"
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

}
