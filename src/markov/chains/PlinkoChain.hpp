#pragma once

#include "engine/reflection/Describe.hpp"
#include "markov/engine/MarkovProcess.hpp"

namespace Markov {

enum class PlinkoBallDirectionMagnet : std::int32_t { Default, Left, Right };
BOOST_DESCRIBE_ENUM(PlinkoBallDirectionMagnet, Default, Left, Right)

struct PlinkoProcessData {
    PlinkoBallDirectionMagnet PlinkoBallMagnetDirection = PlinkoBallDirectionMagnet::Default;
    // The launch button that the ball comes from, set before each decision.
    int ButtonIndex = -1;
};

// Decides to which side a ball is nudged.
class PlinkoChain final : public engine::Object {
public:
    void Initialize() { _process.Initialize(); }
    void Process();

private:
    MarkovProcess _process{"Plinko"};
    engine::Inject<PlinkoProcessData> _plinkoProcessData;
};

void InstallPlinkoChain(engine::Scope& scope);

}
