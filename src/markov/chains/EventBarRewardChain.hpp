#pragma once

#include "markov/engine/MarkovProcess.hpp"

namespace Markov {

struct EventBarRewardProcessData {
    float Multiplier = 0;
};

// Decides by how much one run of the Event Bar stretches its steps.
class EventBarRewardChain final : public engine::Object {
public:
    void Initialize() { _process.Initialize(); }
    void Process();

private:
    MarkovProcess _process{"EventBar"};
    engine::Inject<EventBarRewardProcessData> _eventBarRewardProcessData;
};

// Binds the chain and its data, for the scope of one run.
void InstallEventBarRewardChain(engine::Scope& scope);

}
