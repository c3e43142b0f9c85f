#pragma once

#include "features/competitions/tournament/TournamentTables.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "foundation/tasks/SoloThread.hpp"

namespace Features::Competitions {

class TournamentWarmupEntity final : public GlobalEvents::WarmupEntityOf<TournamentDefinitionsContainer> {
public:
    static constexpr const char* Turns = "Tournament";

    using WarmupEntityOf::WarmupEntityOf;
    engine::Task<bool> WarmupGoogleSheets(engine::CancellationToken token) override;
    engine::Task<bool> WarmupUI(engine::CancellationToken token) override;
    void Cleanup() override { _turn.reset(); }
    const TournamentTypeSettings& Type() const { return *_type; }

private:
    const TournamentTypeSettings* _type = nullptr;
    // The next tournament begins when this one has left the screen.
    std::optional<Foundation::SoloControl> _turn;
    engine::Inject<Foundation::SoloThread> _turns{Turns};
    engine::Inject<GlobalEvents::GameContentEntity> _run;
};

}
