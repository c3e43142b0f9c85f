/*
 * Settles a hand's Result by one percentage roll, either over the totals from sixteen to a bust or
 * over the three mini-game pairs. Each Execute() overwrites Result in the shared process data, so
 * the node that runs last decides, and conditions such as ChooseMiniGameCondition read it
 * afterwards.
 */
#include "markov/blackjack/HandNodes.hpp"

#include "foundation/math/RandomExtensions.hpp"
#include "logging/Log.hpp"

namespace Markov {

using Features::BlackJack::UniqueResultType;

CalculateDrawOrMoneyNode::CalculateDrawOrMoneyNode(Settings settings)
    : _combinations{{settings.SixteenChance, UniqueResultType::Sixteen},
                    {settings.SeventeenChance, UniqueResultType::Seventeen},
                    {settings.EighteenChance, UniqueResultType::Eighteen},
                    {settings.NineteenChance, UniqueResultType::Nineteen},
                    {settings.TwentyChance, UniqueResultType::Twenty},
                    {settings.TwentyOneChance, UniqueResultType::TwentyOne},
                    {settings.DrawChance, UniqueResultType::OverDraw}} {}

void CalculateDrawOrMoneyNode::Execute() {
    const auto drawn = Foundation::RandomExtensions::PercentRoll(_combinations);
    // The roll can come back empty; the hand then counts as sixteen, so no Result of an earlier
    // hand lingers.
    _data->Result = drawn ? drawn->Result : UniqueResultType::Sixteen;
    Log::Balance::Debug("{0}", ID);
}

void CalculateMiniGame::Execute() {
    const CalculateCombinationData pairs[]{{_chances.HuntChance, UniqueResultType::Kings},
                                           {_chances.RobberyChance, UniqueResultType::Queens},
                                           {_chances.AttackChance, UniqueResultType::Jacks}};
    const auto drawn = Foundation::RandomExtensions::PercentRoll(pairs);
    // Sixteen stands here for no pair at all. HasMiniGame stays as it was; only Result tells that
    // nothing was drawn.
    _data->Result = drawn ? drawn->Result : UniqueResultType::Sixteen;
    if (drawn)
        Log::Balance::Debug("{0} | MINI GAME | CHANCE: {1} | SUM: {2} | RAND: {3}",
                            engine::NameOf(drawn->Result), drawn->Chance, drawn.Sum, drawn.Drawn);
    Log::Balance::Debug("{0} | MINI GAME", engine::NameOf(_data->Result));
    Log::Balance::Debug("{0}", ID);
}

}
