#include "features/collections/ChestCardsRoll.hpp"

#include "foundation/math/RandomExtensions.hpp"
#include "logging/Log.hpp"

#include <algorithm>

namespace Features::Collections {

using namespace Rewards;
using Foundation::RandomExtensions;

IChestCardsRoll::Cards ChestCardsRoll::Open(MainRewardType chestType, const std::string& chestId) {
    if (IsOpened(chestId))
        return {};
    Cards cards = Open(chestType);
    Remember(chestId);
    _runtimeData->Save();
    return cards;
}

IChestCardsRoll::Cards ChestCardsRoll::Open(MainRewardType chestType) {
    Cards rewards;
    const auto classes = _chestDataService->GetCardsChestData(chestType);
    const std::size_t count = _chestDataService->GetCardsProbabilities(chestType).size();
    Pool pool = _runtimeData->Cards();
    while (rewards.size() < count) {
        CollectableCardModel* card = TakeOne(pool, RollClass(classes, int(rewards.size())));
        if (!card)
            break;
        auto& reward = *rewards.emplace_back(std::make_shared<CardReward>());
        reward.BookNumber = 1;
        reward.SetIndex = card->IndexSet;
        reward.cardIndex = card->IndexCard;
        reward.CountStars = card->CountStars;
        reward.IsNew = _collectableService->AddCard(*card);
    }
    return rewards;
}

bool ChestCardsRoll::IsOpened(const std::string& chestId) const {
    return std::ranges::count(_runtimeData->Album.OpenedChests, chestId) > 0;
}

void ChestCardsRoll::Remember(const std::string& chestId) {
    constexpr std::size_t longestQueue = 64; // of chests whose payment can still be on its way
    auto& opened = _runtimeData->Album.OpenedChests;
    opened.push_back(chestId);
    if (opened.size() > longestQueue)
        opened.erase(opened.begin());
}

const CardsChestData* ChestCardsRoll::RollClass(const std::vector<CardsChestData>& classes,
                                                int number) const {
    constexpr std::size_t mostClasses = 7;
    const float drawn = RandomExtensions::GetRandom(0.0f, 1.0f);
    float sum = 0;
    for (std::size_t index = 0; index < std::min(classes.size(), mostClasses); ++index) {
        sum += _chestDataService->GetCardProbability(classes[index], number);
        if (sum >= drawn)
            return &classes[index];
    }
    Log::Rewards::Warn("Card star don't approved");
    return nullptr;
}

CollectableCardModel* ChestCardsRoll::TakeOne(Pool& pool, const CardsChestData* cardClass) {
    const int stars = cardClass ? cardClass->Stars : 1;
    const bool isGolden = cardClass && cardClass->CardIsGolden;
    std::vector<std::size_t> ofClass, plain;
    for (std::size_t place = 0; place < pool.size(); ++place) {
        if (pool[place]->CountStars == stars && pool[place]->IsGolden == isGolden)
            ofClass.push_back(place);
        else if (!pool[place]->IsGolden)
            plain.push_back(place);
    }
    const auto& places = ofClass.empty() ? plain : ofClass; // the chest has given all of the class
    if (places.empty())
        return nullptr;
    const std::size_t place = places[std::size_t(RandomExtensions::GetRandom(0, int(places.size())))];
    CollectableCardModel* card = pool[place];
    pool.erase(pool.begin() + std::ptrdiff_t(place));
    return card;
}

}
