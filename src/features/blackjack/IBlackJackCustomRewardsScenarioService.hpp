#pragma once

#include "engine/base/Event.hpp"
#include "engine/base/Ref.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "features/globalevents/kinds/ContentType.hpp"

namespace Features::BlackJack {

class IBlackJackCustomRewardsScenario;

// Plays the scenarios of other features, in a fixed order of their kinds. The blackjack mode binds two under
// these ids: one plays when the screen is entered, one between hands.
class IBlackJackCustomRewardsScenarioService {
public:
    static constexpr const char* PreRewardsScenario = "PreRewardsScenario";
    static constexpr const char* PostRewardsScenario = "PostRewardsScenario";

    virtual ~IBlackJackCustomRewardsScenarioService() = default;
    // Queued until it is removed or the value goes. A kind that waits already keeps its place.
    [[nodiscard]] virtual engine::Subscription
    Add(Features::GlobalEvents::ContentType contentType,
        engine::Share<IBlackJackCustomRewardsScenario> scenario) = 0;
    // The same for what needs nothing that could go before it. It leaves when it was played and has nothing
    // more to show.
    virtual void Keep(Features::GlobalEvents::ContentType contentType,
                      engine::Share<IBlackJackCustomRewardsScenario> scenario) = 0;
    virtual void Remove(Features::GlobalEvents::ContentType contentType) = 0;
    virtual engine::Task<> ApplyScenarios(engine::CancellationToken token) = 0;
    virtual bool AnyCanBePlayed() const = 0;
    // For what comes while the player stays at the table: as soon as that is quiet, it is as if he had just
    // come back to it.
    virtual engine::Task<> PlaySoon() = 0;
};

}
