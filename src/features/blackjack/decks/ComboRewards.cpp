#include "features/blackjack/decks/ComboRewards.hpp"

#include <algorithm>

namespace Features::BlackJack {

Rewards::SharedReward ComboRewards::GetCombo(int id, int id2) {
    if (_deck.CardsList.empty())
        _deck = _deckDataService->CreateGameDeck();
    const CardData* first = _deck.Find(id);
    const CardData* second = _deck.Find(id2);
    if (!first || !second)
        return nullptr;
    const auto group = std::ranges::find(_config->ComboGroups, first->CardValueType, &ComboGroup::ComboCard);
    if (group == _config->ComboGroups.end() || group->ComboCard2 != second->CardValueType)
        return nullptr;
    return group->Reward->Copy();
}

}
