/*
 * Takes stock of what a player has, so that two moments can be compared by name. WorthOf turns
 * rewards into currencies, BelongingsOf counts progress inside the running events, and BagsOf
 * lists what their modes hold for the player. Both of the latter walk the scopes from
 * RunningEvents and look up each service there, since an event has only some of them. CountFloors
 * measures the building of the kingdoms.
 */
#include "tools/year/Belongings.hpp"

#include "features/autobattle/battle/AutoBattleSaveLoadService.hpp"
#include "features/collections/ICollectableRuntimeDataService.hpp"
#include "features/competitions/ITournamentService.hpp"
#include "features/eventbar/IEventBarService.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/kingdom/IBiomeInformant.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/magicnumber/MagicNumberDataService.hpp"
#include "features/minislot/rules/MiniSlotRuntimeDataService.hpp"
#include "features/plinko/rules/PlinkoDataService.hpp"

#include <typeindex>

namespace Tools {

using namespace engine;
using namespace Features;
using namespace Rewards;

namespace {

// The scopes still belong to their events, so the pointers are for use at once and not for
// keeping. An entity of another class makes the cast throw.
std::vector<Scope*> RunningEvents(Scope& game) {
    std::vector<Scope*> runs;
    for (const auto& run : game.Get<GlobalEvents::IGlobalEventsGameContentService>().LiveEntities())
        runs.push_back(&dynamic_cast<GlobalEvents::GameContentEntity&>(*run).Container());
    return runs;
}

// An opened card with two duplicates adds 1 to the cards and 2 to the spare ones.
void CountAlbum(Collections::ICollectableRuntimeDataService& album, Purse& belongings) {
    for (const auto& [set, cards] : album.CardsModels())
        for (const Collections::CollectableCardModel& card : cards) {
            belongings["cards"] += card.IsOpened;
            belongings["spare cards"] += card.CountDuplicates;
        }
}

}

// Chests and bundles are opened at any depth: 500 of money beside a chest with a BlackJackReward
// of 200 make 700 of money. Empty pointers and rewards without a currency in the table add
// nothing.
Purse WorthOf(const RewardsList& rewards) {
    static const std::map<std::type_index, const char*> currencies{
        {typeid(MoneyReward), "money"},        {typeid(BlackJackReward), "money"},
        {typeid(EnergyReward), "energy"},      {typeid(ShieldsReward), "shields"},
        {typeid(FoldReward), "fold_currency"}, {typeid(EventReward), "plinko_balls"},
        {typeid(CrownReward), "crown"},
    };
    Purse worth;
    for (const SharedReward& shared : rewards) {
        if (!shared)
            continue;
        // Through a reference typeid gives the reward's real class. The lookup wants exactly that
        // class, so one derived from a listed class needs its own line in the table.
        const RewardBase& reward = *shared;
        if (const auto* chest = dynamic_cast<const ChestReward*>(&reward))
            Add(worth, WorthOf(chest->rewards));
        else if (const auto* bundle = dynamic_cast<const BundleReward*>(&reward))
            Add(worth, WorthOf(bundle->Rewards));
        else if (const auto currency = currencies.find(typeid(reward)); currency != currencies.end())
            worth[currency->second] += reward.Value();
    }
    return worth;
}

std::int64_t CountFloors(Scope& game) {
    const Kingdom::BiomeData& kingdom = game.Get<Kingdom::IUpgradeStorage>().Data();
    std::int64_t floors = 0;
    // Levels count from 0 here: a building at level 2 has three floors, and one at level -1 has
    // none.
    for (const auto& building : kingdom.ElementUpgradeData)
        floors += building.Level + 1;
    // Only the current kingdom's buildings are in the storage. Those before it count as complete,
    // with one floor for each price: in kingdom 3, these are kingdoms 1 and 2.
    for (int finished = 1; finished < kingdom.BiomeId; ++finished)
        for (const auto& [index, prices] : game.Get<Kingdom::IBiomeInformant>().GetAllBiomePrices(finished))
            floors += std::int64_t(prices.size());
    return floors;
}

// Cards are added up under common names, while the other counts carry the id of their run. Without
// it, a new run that starts from nothing would look like a loss.
Purse BelongingsOf(Scope& game) {
    Purse belongings;
    for (Scope* run : RunningEvents(game)) {
        if (auto* album = run->Find<Collections::ICollectableRuntimeDataService>())
            CountAlbum(*album, belongings); // which outlasts its runs
        // The next run begins with nothing.
        const std::string id = " of " + GenerateId(run->Get<GlobalEvents::GameContentEntity>().ContentData());
        if (const auto* tournament = run->Find<Competitions::ITournamentService>())
            belongings["stars" + id] = tournament->GetCurrentPointsCount();
        if (const auto* bar = run->Find<EventBar::IEventBarService>()) {
            belongings["hearts" + id] = bar->EventProgressCounter();
            belongings["steps of the hearts' bar" + id] = bar->EventProgressRewardIndex();
        }
        if (const auto* number = run->Find<MagicNumber::MagicNumberDataService>())
            belongings["points of the magic number" + id] = number->CurrentCountPoints();
        if (auto* plinko = run->Find<Plinko::PlinkoDataService>()) {
            belongings["tickets" + id] = plinko->SaveData().AmountTickets;
            belongings["balls that have fallen" + id] = plinko->SaveData().Drop.Number;
        }
        if (auto* slot = run->Find<MiniSlot::MiniSlotRuntimeDataService>())
            belongings["spins" + id] = slot->SaveData().Spin;
        if (auto* battle = run->Find<AutoBattle::AutoBattleSaveLoadService>())
            belongings["turns of the battle" + id] = battle->Battle().Turn;
    }
    return belongings;
}

// Each bag is named after its mode and the id in the mode's record, so that the bags of different
// runs stay apart.
std::map<std::string, Purse> BagsOf(Scope& game) {
    std::map<std::string, Purse> bags;
    for (Scope* run : RunningEvents(game)) {
        if (auto* slot = run->Find<MiniSlot::MiniSlotRuntimeDataService>()) {
            const MiniSlot::MiniSlotSaveData& record = slot->SaveData();
            // What the player holds, what is won and what is being given out are summed, so moving
            // an amount from one to another leaves the bag as it was: 100, 50 and 20 make 170.
            bags["slot " + record.ID + " "] = {
                {"money", record.CurrentMoneyPlayer + record.MoneyReward + record.Giveout.Money},
                {"energy", record.CurrentEnergyPlayer + record.EnergyReward + record.Giveout.Energy}};
        }
        if (auto* battle = run->Find<AutoBattle::AutoBattleSaveLoadService>()) {
            Purse& bag = bags["battle " + battle->Battle().AutoBattleID + " "];
            // Rewards already given out are added back, so the bag shows all that the battle has
            // brought and doesn't shrink as it is emptied.
            bag = WorthOf(battle->Battle().BagRewards);
            Add(bag, WorthOf(battle->Battle().GivenOut));
        }
        // While balls are still falling the bag is left out altogether, which is not the same as
        // an empty bag.
        if (auto* plinko = run->Find<Plinko::PlinkoDataService>();
            plinko && plinko->SaveData().Drop.Balls == 0)
            bags["plinko " + plinko->SaveData().ID + " "] = WorthOf(plinko->SaveData().BagRewards);
    }
    return bags;
}

}
