#pragma once

#include "features/autobattle/IAutoBattleGameContentEntity.hpp"
#include "features/autobattle/battle/AutoBattleTables.hpp"
#include "features/autobattle/battle/AutoBattleTurnService.hpp"
#include "features/autobattle/event/FoldEventProgressService.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "features/globalevents/IOwingRun.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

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

// Folded hands open the card battle and pay for it. The battle lives with the run, so it goes on from visit
// to visit, and whatever lies in its bag at the end is paid.
class AutoBattleGameContentEntity final : public GlobalEvents::GameContentEntityOf<AutoBattleWarmupEntity>,
                                          public GlobalEvents::IOwingRun,
                                          public IAutoBattleGameContentEntity {
public:
    using GameContentEntityOf::GameContentEntityOf;

    IFoldEventProgressService& FoldEventProgressService() override;
    IFoldEventNakamaSaveLoadService& FoldEventNakamaSaveLoadService() override;

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> LoadRecord() override;
    engine::Task<> PayRest() override;
    engine::Task<> ProcessInitializationLogic() override;
    engine::Task<> ProcessDeactivationLogic() override;

    // Everything that an earlier run has left makes way for this one.
    engine::Task<> StartAnew(std::string runId);

    engine::Inject<Presentation::ITutorialService> _tutorialService;
    engine::Inject<Rewards::Wallet> _wallet;
};

// Makes the kind known to the calendar, with its tables, its button and the panel that covers the way in.
void AddAutoBattle();

}
