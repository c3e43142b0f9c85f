/*
 * Picks the multiplier for one Event Bar run. Process() puts a neutral 1 into the shared data and
 * runs the graph, in which a multiplier node may replace it; the result is left in
 * EventBarRewardProcessData.
 */
#include "markov/chains/EventBarRewardChain.hpp"

#include "logging/Log.hpp"
#include "markov/chains/EmptyConditionNode.hpp"
#include "markov/engine/MarkovTypes.hpp"

namespace Markov {

namespace {

struct EventBarChainConfig {
    float MultiplierRewards = 1;
};
BOOST_DESCRIBE_STRUCT(EventBarChainConfig, (), (MultiplierRewards))

class EventBarMultiplierRewardNode final : public MarkovNode {
public:
    using Settings = EventBarChainConfig;

    explicit EventBarMultiplierRewardNode(Settings settings) : _eventBarChainConfig(settings) {}
    void Execute() override {
        // Replaces the value: after nodes with 2 and 3 it is 3, not 6.
        _data->Multiplier = _eventBarChainConfig.MultiplierRewards;
        Log::Balance::Debug("X{0}", _data->Multiplier);
    }

private:
    const EventBarChainConfig _eventBarChainConfig;
    engine::Inject<EventBarRewardProcessData> _data;
};

}

void EventBarRewardChain::Process() {
    // The field starts at 0, so a path without a multiplier node needs this 1.
    _eventBarRewardProcessData->Multiplier = 1;
    _process.Run();
}

void InstallEventBarRewardChain(engine::Scope& scope) {
    MarkovTypes::AddNodes<EventBarMultiplierRewardNode, EmptyConditionNode>();
    scope.Bind<EventBarRewardProcessData>();
    scope.Bind<EventBarRewardChain>();
}

}
