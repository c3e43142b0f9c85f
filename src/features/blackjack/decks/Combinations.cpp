#include "features/blackjack/decks/Combinations.hpp"

#include "boot/modes/GameModes.hpp"
#include "engine/config/Config.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "logging/Log.hpp"

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;
using namespace Rewards;

namespace {

std::vector<const char*>& Configs() {
    static std::vector<const char*> configs;
    return configs;
}

const GameModeReward* GameOf(const Combination& combination) {
    return dynamic_cast<const GameModeReward*>(combination.Reward.get());
}

// What HandPrizes can book.
bool IsPaidByHands(const RewardBase* reward) {
    return reward && (typeid(*reward) == typeid(MoneyReward) || typeid(*reward) == typeid(EnergyReward) ||
                      typeid(*reward) == typeid(ShieldsReward) || typeid(*reward) == typeid(GameModeReward));
}

}

void Combinations::Add(const char* config) {
    if (std::ranges::find(Configs(), std::string_view(config)) == Configs().end())
        Configs().push_back(config);
}

const std::vector<const char*>& Combinations::AddedConfigs() { return Configs(); }

Combinations::Combinations() {
    for (const Combination& combination : Config<ComboRewardConfig>()->ComboGroups)
        Take(combination);
    for (const char* config : AddedConfigs())
        Take(*Config<Combination>(config));
}

void Combinations::Take(Combination combination) {
    if (const std::string mistake = MistakeIn(combination); !mistake.empty())
        return Log::Gameplay::Error("The pair {} is left out: {}", NameOf(combination.Result), mistake);
    if (const auto* game = GameOf(combination); game && !combination.Event)
        combination.Event = Boot::GameModes::Find(game->Mode)->Event;
    _combinations.push_back(std::move(combination));
}

std::string Combinations::MistakeIn(const Combination& combination) const {
    if (!IsPaidByHands(combination.Reward.get()))
        return "no hand pays its reward";
    if (const auto* game = GameOf(combination); game && !Boot::GameModes::Find(game->Mode))
        return std::string("no mode plays its game ") + NameOf(game->Mode);
    if (const Combination* other = Find(combination.ComboCard))
        return std::string("two cards ") + NameOf(combination.ComboCard) + " are " + NameOf(other->Result) +
               " already";
    return {};
}

const Combination* Combinations::Find(UniqueResultType result) const {
    const auto place = std::ranges::find(_combinations, result, &Combination::Result);
    return place == _combinations.end() ? nullptr : &*place;
}

const Combination* Combinations::Find(CardValueType card) const {
    const auto place = std::ranges::find(_combinations, card, &Combination::ComboCard);
    return place == _combinations.end() ? nullptr : &*place;
}

const Combination* Combinations::Find(int id, int id2) {
    if (_deck.CardsList.empty())
        _deck = _deckDataService->CreateGameDeck();
    const CardData* first = _deck.Find(id);
    const CardData* second = _deck.Find(id2);
    return first && second && first->CardValueType == second->CardValueType ? Find(first->CardValueType)
                                                                            : nullptr;
}

bool Combinations::IsOn(const Combination& combination) const {
    if (!combination.Event || !_contentService.Find())
        return true;
    return std::ranges::any_of(_contentService->LiveEntities(), [&](const Ref<Object>& entity) {
        const auto* run = dynamic_cast<const GlobalEvents::GameContentEntity*>(entity.Get());
        return run && run->ContentData().GameContentType == combination.Event;
    });
}

std::vector<Markov::RarePair> Combinations::GetRarePairs() const {
    std::vector<Markov::RarePair> pairs;
    for (const Combination& combination : _combinations)
        if (combination.Chances && IsOn(combination))
            pairs.push_back({combination.Result, *combination.Chances});
    return pairs;
}

}
