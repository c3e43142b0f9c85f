/*
 * Declares the two nodes that draw a hand's Result from configured percentages, with the settings
 * each takes. Both keep their chances constant from construction on and write to the injected
 * BlackJackMarkovProcessData, so the nodes themselves carry nothing over from one hand to the
 * next.
 */
#pragma once

#include "engine/scopes/Inject.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "markov/engine/MarkovNode.hpp"

namespace Markov {

// One of the outcomes that a node draws from.
struct CalculateCombinationData {
    float Chance; // percent
    Features::BlackJack::UniqueResultType Result;
};

// In percent.
struct WinOrDrawCombinationChancesConfiguration {
    float SixteenChance = 0;
    float SeventeenChance = 0;
    float EighteenChance = 0;
    float NineteenChance = 0;
    float TwentyChance = 0;
    float TwentyOneChance = 0;
    float DrawChance = 0; // more than 21
};
// Reflection sees only the members listed here, so a new chance has to be added to this list as
// well as to the struct and the node's _combinations.
BOOST_DESCRIBE_STRUCT(WinOrDrawCombinationChancesConfiguration, (),
                      (SixteenChance, SeventeenChance, EighteenChance, NineteenChance, TwentyChance,
                       TwentyOneChance, DrawChance))

// Draws the total of an ordinary hand.
class CalculateDrawOrMoneyNode final : public MarkovNode {
public:
    using Settings = WinOrDrawCombinationChancesConfiguration;

    explicit CalculateDrawOrMoneyNode(Settings settings);
    void Execute() override;

private:
    const std::vector<CalculateCombinationData> _combinations;
    engine::Inject<BlackJackMarkovProcessData> _data;
};

// In percent.
struct MiniGameChancesConfiguration {
    // Hunt stands for Kings, robbery for Queens and attack for Jacks; CalculateMiniGame::Execute
    // makes that match.
    float HuntChance = 0;
    float RobberyChance = 0;
    float AttackChance = 0;
};
BOOST_DESCRIBE_STRUCT(MiniGameChancesConfiguration, (), (HuntChance, RobberyChance, AttackChance))

// Draws the pair that opens a bonus mode.
class CalculateMiniGame final : public MarkovNode {
public:
    using Settings = MiniGameChancesConfiguration;

    explicit CalculateMiniGame(Settings settings) : _chances(settings) {}
    void Execute() override;

private:
    const MiniGameChancesConfiguration _chances;
    engine::Inject<BlackJackMarkovProcessData> _data;
};

}
