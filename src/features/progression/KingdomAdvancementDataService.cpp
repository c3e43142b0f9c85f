/*
 * Builds the cards from the balance tables and decides which are claimed. ReadSave must come
 * first, then Initialize, which makes fresh cards, lays the saved flags over them and, for a
 * player without saved cards, claims the first ones without an announcement. From then on
 * CheckCardsToOpen claims by crowns, announces and saves. Claims stay when crowns fall;
 * ReachedLevel is what follows the crowns down, and ForceReset is what takes claims back.
 */
#include "features/progression/KingdomAdvancementDataService.hpp"

#include "features/progression/KingdomAdvancementTables.hpp"
#include "logging/Log.hpp"

#include <algorithm>

namespace Features::Progression {

using namespace engine;

namespace {

// Without a fitting card the first one counts, and without any card the first level.
template <class Fits>
int LevelOfLast(const std::vector<SharedCard>& cards, Fits fits) {
    if (cards.empty())
        return 1;
    // Searches from the end, so the lists must be in rising order. With goals 10, 50 and 100 for
    // levels 1 to 3, 60 crowns fail at 100, fit at 50 and give level 2; 5 crowns fit nowhere and
    // give level 1.
    const auto last = std::ranges::find_if(cards.rbegin(), cards.rend(), fits);
    return last == cards.rend() ? cards.front()->Level : (*last)->Level;
}

}

void KingdomAdvancementCardData::Claim() {
    Log::KingdomAdvancement::Debug("Claim card type={} level={} name={}", NameOf(Type), Level, Name);
    IsClaimed = true;
}

std::vector<SharedCard> KingdomAdvancementDataService::KingdomAdvancementOrderedCards() const {
    std::vector<SharedCard> ordered;
    for (const auto& [type, cards] : _cards)
        ordered.insert(ordered.end(), cards.begin(), cards.end());
    // Stable, so cards with the same goal keep the order in which the map gives them.
    std::ranges::stable_sort(ordered, {}, [](const SharedCard& card) { return card->Goal; });
    return ordered;
}

const std::vector<SharedCard>&
KingdomAdvancementDataService::KingdomAdvancementCards(KingdomAdvancementCardType type) const {
    // Outlives the call, so that a reference can be returned for a type without cards.
    static const std::vector<SharedCard> none;
    const auto* cards = _cards.Find(type);
    return cards ? *cards : none;
}

int KingdomAdvancementDataService::ClaimedLevel(KingdomAdvancementCardType type) const {
    return LevelOfLast(KingdomAdvancementCards(type), [](const SharedCard& card) { return card->IsClaimed; });
}

int KingdomAdvancementDataService::ReachedLevel(KingdomAdvancementCardType type, std::int64_t crowns) const {
    return LevelOfLast(KingdomAdvancementCards(type),
                       [crowns](const SharedCard& card) { return crowns >= card->Goal; });
}

Task<> KingdomAdvancementDataService::Initialize() {
    BuildCards();
    TakeSavedClaims();
    if (ClaimSilently(_wallet->Crown.Balance.Value()))
        co_await _saveLoadService->Save();
}

void KingdomAdvancementDataService::BuildCards() {
    const auto& names = Balance::TableOf<KingdomAdvancementMainContainer>(*_globalBalanceService);
    const auto& rows = Balance::TableOf<KingdomCardAdvancementProgressContainer>(*_globalBalanceService);
    _cards.clear();
    for (const KingdomCardAdvancementProgressData& row : rows.Rows()) {
        if (row.CardType == KingdomAdvancementCardType::None)
            continue; // which the log tells as the table is read
        const auto* naming = names.Get(row.CardType);
        if (!naming)
            Log::KingdomAdvancement::Warn("The cards of {} have no name", NameOf(row.CardType));
        // Rows aren't sorted here: the table must list a feature's levels from low to high, as
        // LevelOfLast needs.
        _cards[row.CardType].push_back(std::make_shared<KingdomAdvancementCardData>(
            KingdomAdvancementCardData{.Type = row.CardType,
                                       .Goal = row.Goal,
                                       .Level = row.UpgradeNumber,
                                       .Name = naming ? naming->CardName : "",
                                       .RewardType = row.RewardType,
                                       .CountReward = row.CountReward}));
    }
}

void KingdomAdvancementDataService::TakeSavedClaims() {
    for (const auto& [type, cards] : _cards)
        for (const SharedCard& card : cards)
            if (const SharedCard saved = FindSaved(*card)) {
                // Just the flags are taken; goal, name and bonus come from the table even when the
                // save holds older ones.
                card->IsClaimed = saved->IsClaimed;
                card->WasShowed = saved->WasShowed;
            }
}

SharedCard KingdomAdvancementDataService::FindSaved(const KingdomAdvancementCardData& card) const {
    const auto cards = _loaded.KingdomAdvancementCards.find(card.Type);
    if (cards == _loaded.KingdomAdvancementCards.end())
        return nullptr;
    const auto same =
        std::ranges::find(cards->second, card.Level, [](const SharedCard& saved) { return saved->Level; });
    return same == cards->second.end() ? nullptr : *same;
}

// Where nothing is saved, the cards that are reached are those with which everybody begins. Others are new in
// the table, or were reached when the game was killed: the next check claims them with their bonus.
bool KingdomAdvancementDataService::ClaimSilently(std::int64_t crowns) {
    // A reset game saves its unclaimed cards, so its save isn't empty and nothing is claimed here
    // at the next start.
    bool isAnyClaimed = false;
    if (_loaded.KingdomAdvancementCards.empty())
        for (const SharedCard& card : KingdomAdvancementOrderedCards())
            if (card->Goal <= crowns)
                isAnyClaimed = card->IsClaimed = card->WasShowed = true;
    return isAnyClaimed;
}

Task<> KingdomAdvancementDataService::CheckCardsToOpen(std::int64_t crowns) {
    bool isAnyClaimed = false;
    for (const SharedCard& card : KingdomAdvancementOrderedCards()) {
        if (crowns < card->Goal || card->IsClaimed)
            continue;
        // Claimed before the announcement, so a listener that changes the crowns and gets back
        // here doesn't claim the card twice.
        card->Claim();
        isAnyClaimed = true;
        _eventService->CallOnClaimCard(*card);
    }
    // One save for all claims of this check, after they have been announced.
    if (isAnyClaimed)
        co_await _saveLoadService->Save();
}

Task<> KingdomAdvancementDataService::ForceReset() {
    // New cards replace the old ones, so a SharedCard kept from before the reset no longer follows
    // the game.
    BuildCards();
    ++_countResets;
    co_await _saveLoadService->Save();
}

void KingdomAdvancementDataService::ReadSave(const KingdomAdvancementStorageData* data) {
    // Without a save the defaults apply. The cards stay as they are until Initialize reads
    // _loaded.
    _loaded = data ? *data : KingdomAdvancementStorageData{};
    _isFirstOpen = _loaded.IsFirstOpen;
    _countResets = _loaded.CountResets;
}

void KingdomAdvancementDataService::WriteSave(KingdomAdvancementStorageData& saveData) {
    for (const auto& [type, cards] : _cards)
        saveData.KingdomAdvancementCards[type] = cards;
    saveData.IsFirstOpen = _isFirstOpen;
    saveData.CountResets = _countResets;
}

}
