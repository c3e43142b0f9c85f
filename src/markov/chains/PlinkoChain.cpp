/*
 * Draws the side to which a Plinko ball is nudged, with chances that belong to the launch button
 * it comes from. ButtonIndex has to be set in the shared PlinkoProcessData before Process() runs
 * the graph; the answer is then in PlinkoBallMagnetDirection of the same data.
 */
#include "markov/chains/PlinkoChain.hpp"

#include "foundation/math/RandomExtensions.hpp"
#include "logging/Log.hpp"
#include "markov/chains/EmptyConditionNode.hpp"
#include "markov/engine/MarkovTypes.hpp"

#include <array>

namespace Markov {

namespace {

// In percent.
struct BallDirectionChances {
    float LeftChance = 0;
    float DefaultChance = 100;
    float RightChance = 0;
};
BOOST_DESCRIBE_STRUCT(BallDirectionChances, (), (LeftChance, DefaultChance, RightChance))

struct PlinkoChainConfig {
    // The type is written with its namespace because the member has the same name.
    std::vector<Markov::BallDirectionChances> BallDirectionChances; // one for each launch button
};
BOOST_DESCRIBE_STRUCT(PlinkoChainConfig, (), (BallDirectionChances))

class PlinkoBallDirectionNode final : public MarkovNode {
public:
    using Settings = PlinkoChainConfig;

    explicit PlinkoBallDirectionNode(Settings settings) : _plinkoChainConfig(std::move(settings)) {}
    void Execute() override;

private:
    const PlinkoChainConfig _plinkoChainConfig;
    engine::Inject<PlinkoProcessData> _data;
};

void PlinkoBallDirectionNode::Execute() {
    struct Direction {
        float Chance;
        PlinkoBallDirectionMagnet Magnet;
    };
    // at() throws for a button without an entry. The initial -1 turns into a huge std::size_t and
    // throws too, so ButtonIndex has to be set first.
    const BallDirectionChances& chances =
        _plinkoChainConfig.BallDirectionChances.at(std::size_t(_data->ButtonIndex));
    const std::array directions{Direction{chances.LeftChance, PlinkoBallDirectionMagnet::Left},
                                Direction{chances.DefaultChance, PlinkoBallDirectionMagnet::Default},
                                Direction{chances.RightChance, PlinkoBallDirectionMagnet::Right}};
    const auto drawn = Foundation::RandomExtensions::PercentRoll(directions);
    // Default also covers a roll that yields no direction.
    _data->PlinkoBallMagnetDirection = drawn ? drawn->Magnet : PlinkoBallDirectionMagnet::Default;
    Log::Balance::Debug("{0} | Plinko-ball direction", engine::NameOf(_data->PlinkoBallMagnetDirection));
}

}

void PlinkoChain::Process() {
    // Only the direction is reset; ButtonIndex is the caller's input and must survive.
    _plinkoProcessData->PlinkoBallMagnetDirection = PlinkoBallDirectionMagnet::Default;
    _process.Run();
}

void InstallPlinkoChain(engine::Scope& scope) {
    MarkovTypes::AddNodes<PlinkoBallDirectionNode, EmptyConditionNode>();
    scope.Bind<PlinkoProcessData>();
    scope.Bind<PlinkoChain>();
}

}
