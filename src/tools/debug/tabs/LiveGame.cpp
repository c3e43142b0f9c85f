#include "tools/debug/tabs/LiveGame.hpp"

#include "features/blackjack/states/BlackJackResolveScenarioState.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/globalevents/IGlobalEventsRewardsService.hpp"
#include "features/magicnumber/BlackJackMagicNumberRewardsScenario.hpp"
#include "features/magicnumber/MagicNumberProgressBarView.hpp"

namespace Tools {

using namespace engine;
using namespace Features::GlobalEvents;

Ref<GameContentEntity> LiveRun(const IGlobalEventsGameContentService& events, ContentType kind) {
    for (const auto& entity : events.LiveEntities())
        if (auto* run = dynamic_cast<GameContentEntity*>(entity.Get());
            run && run->ContentData().GameContentType == kind)
            return run;
    return nullptr;
}

void PlayWaitingScenarios(Scope& scope) {
    scope.Get<IGlobalEventsRewardsService>().ApplyGiveoutLogic(
        [&modes = scope.Get<Boot::IGameModesService>()] {
            return modes.BlackJack()->EnterState<Features::BlackJack::BlackJackResolveScenarioState>();
        });
}

Task<> AddMagicPoints(Ref<GameContentEntity> run, std::int64_t count) {
    using namespace Features::MagicNumber;
    if (!run)
        co_return;
    auto& data = run->Container().Get<MagicNumberDataService>();
    const bool fillsBar = data.CurrentCountPoints() + count >= data.MaxPoints();
    if (fillsBar && run->Container().Get<Boot::IGameModesService>().BlackJack()) {
        data.Hit(count);
        const auto completion = run->Container().Create<BlackJackMagicNumberRewardsScenario>();
        co_await completion->Apply(run->ContentAliveToken());
        co_return;
    }
    data.AddPoints(count);
    const auto button = run->Button() ? run->Button()->Actor() : Ref<Foundation::Actor>();
    if (auto* bar = button ? button->GetInChildren<MagicNumberProgressBarView>() : nullptr)
        bar->FillProgress();
    co_await run->Container().Get<MagicNumberSaveLoadService>().Save();
}

}
