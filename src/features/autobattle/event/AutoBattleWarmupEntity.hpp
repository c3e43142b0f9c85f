#pragma once

#include "features/autobattle/battle/AutoBattleLevelService.hpp"
#include "features/autobattle/battle/AutoBattleTables.hpp"
#include "features/globalevents/GameContentEntity.hpp"

namespace Features::AutoBattle {

class AutoBattleWarmupEntity final : public GlobalEvents::WarmupEntityOf<AutoBattleDefinitionContainer> {
public:
    using WarmupEntityOf::WarmupEntityOf;

    engine::Task<bool> WarmupGoogleSheets(engine::CancellationToken token) override;
    engine::Task<bool> WarmupUI(engine::CancellationToken token) override;
    const AutoBattleLocation& Location() const { return _location; }

private:
    AutoBattleLocation _location;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
};

}
