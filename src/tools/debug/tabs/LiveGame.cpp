#include "tools/debug/tabs/LiveGame.hpp"

#include "features/blackjack/states/BlackJackResolveScenarioState.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"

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

void PlayWaitingScenarios(Boot::IGameModesService& modes) {
    if (const auto& table = modes.BlackJack())
        table->EnterState<Features::BlackJack::BlackJackResolveScenarioState>();
}

}
