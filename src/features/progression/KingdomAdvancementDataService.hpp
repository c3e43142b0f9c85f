/*
 * Keeps the live cards and joins them to the save as both reader and writer. Callers get shared
 * pointers or a reference into the map, so they see claims at once, but a reset empties the map
 * and ends such references. The level queries and the claims work on the same map; the balance
 * supplies its cards, the wallet the crowns at the start.
 */
#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/base/OrderedMap.hpp"
#include "features/progression/IKingdomAdvancementEventService.hpp"
#include "features/progression/KingdomAdvancementSaveLoadService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::Progression {

class KingdomAdvancementDataService final : public engine::Object,
                                            public IKingdomAdvancementDataService,
                                            public SaveSystem::ISaveReader<KingdomAdvancementStorageData>,
                                            public SaveSystem::ISaveWriter<KingdomAdvancementStorageData> {
public:
    std::vector<SharedCard> KingdomAdvancementOrderedCards() const override;
    const std::vector<SharedCard>& KingdomAdvancementCards(KingdomAdvancementCardType type) const override;
    int ClaimedLevel(KingdomAdvancementCardType type) const override;
    int ReachedLevel(KingdomAdvancementCardType type, std::int64_t crowns) const override;
    bool IsFirstOpen() const override { return _isFirstOpen; }
    void SetIsFirstOpen(bool isFirstOpen) override { _isFirstOpen = isFirstOpen; }
    engine::Task<> Initialize() override;
    engine::Task<> CheckCardsToOpen(std::int64_t crowns) override;
    engine::Task<> ForceReset() override;
    int CountResets() const override { return _countResets; }

    void ReadSave(const KingdomAdvancementStorageData* data) override;
    void WriteSave(KingdomAdvancementStorageData& saveData) override;

private:
    void BuildCards();
    void TakeSavedClaims();
    // None for a card that the save doesn't know.
    SharedCard FindSaved(const KingdomAdvancementCardData& card) const;
    bool ClaimSilently(std::int64_t crowns);

    engine::OrderedMap<KingdomAdvancementCardType, std::vector<SharedCard>> _cards;
    // The save as it was last read. Later claims don't reach it; it serves to find old flags and
    // to tell whether any cards were saved at all.
    KingdomAdvancementStorageData _loaded;
    bool _isFirstOpen = false;
    // Goes into the ids of the bonuses, so that a card can pay again after a reset.
    int _countResets = 0;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<IKingdomAdvancementSaveLoadService> _saveLoadService;
    engine::Inject<IKingdomAdvancementEventService> _eventService;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
