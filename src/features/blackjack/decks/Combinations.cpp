#include "features/blackjack/decks/Combinations.hpp"

#include "engine/config/Config.hpp"
#include "logging/Log.hpp"

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;
using namespace Rewards;

namespace {

std::vector<const char*>& AddedConfigs() {
    static std::vector<const char*> configs;
    return configs;
}

// What HandPrizes can book.
bool IsPaidByHands(const RewardBase* reward) {
    return reward && (typeid(*reward) == typeid(MoneyReward) || typeid(*reward) == typeid(EnergyReward) ||
                      typeid(*reward) == typeid(ShieldsReward) || typeid(*reward) == typeid(GameModeReward));
}

}

void Combinations::Add(const char* config) {
    if (std::ranges::find(AddedConfigs(), std::string_view(config)) == AddedConfigs().end())
        AddedConfigs().push_back(config);
}

Combinations::Combinations() {
    for (const Combination& combination : Config<ComboRewardConfig>()->ComboGroups)
        Take(combination);
    for (const char* config : AddedConfigs())
        Take(*Config<Combination>(config));
}

void Combinations::Take(Combination combination) {
    if (IsPaidByHands(combination.Reward.get()))
        _combinations.push_back(std::move(combination));
    else
        Log::Gameplay::Error("The pair {} promises a reward that no hand pays, so it is left out",
                             NameOf(combination.Result));
}

const Combination* Combinations::Find(UniqueResultType result) const {
    const auto place = std::ranges::find(_combinations, result, &Combination::Result);
    return place == _combinations.end() ? nullptr : &*place;
}

const Combination* Combinations::Find(int id, int id2) {
    if (_deck.CardsList.empty())
        _deck = _deckDataService->CreateGameDeck();
    const CardData* first = _deck.Find(id);
    const CardData* second = _deck.Find(id2);
    if (!first || !second || first->CardValueType != second->CardValueType)
        return nullptr;
    const auto place = std::ranges::find(_combinations, first->CardValueType, &Combination::ComboCard);
    return place == _combinations.end() ? nullptr : &*place;
}

std::vector<Markov::RarePair> Combinations::GetRarePairs() const {
    std::vector<Markov::RarePair> pairs;
    for (const Combination& combination : _combinations)
        if (combination.Chances)
            pairs.push_back({combination.Result, *combination.Chances});
    return pairs;
}

}
