#pragma once

#include "features/autobattle/IAutoBattleGameContentEntity.hpp"
#include "features/autobattle/event/AutoBattleWarmupEntity.hpp"
#include "features/autobattle/event/FoldEventProgressService.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "features/globalevents/IOwingRun.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::AutoBattle {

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
};

// Makes the kind known to the calendar, with its tables, its button and the panel that covers the way in.
void AddAutoBattle();

}
