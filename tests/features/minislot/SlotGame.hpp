#pragma once

#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/minislot/event/MiniSlotGameContentEntity.hpp"
#include "features/minislot/rules/MiniSlotSpinService.hpp"
#include "support/WholeGame.hpp"

// The game while the slot machine is on.
class SlotGame : public WholeGame {
protected:
    SlotGame() {
        Play("tutorial off");
        BeginRunOn("07");
    }
    void BeginRunOn(const std::string& day) {
        Play("clock 2030-05-" + day + " 12:00:00");
        Play("table EventsCalendar.MainVersion MiniSlot,Slot_Crown,2030-05-" + day + " 00:00:00,2030-05-" +
             day + " 23:59:59,");
    }
    void GoToTheTable() {
        WholeGame::GoToTheTable();
        for (const std::string& error : Log.Errors)
            ADD_FAILURE() << error;
    }
    void Start(int swords) {
        GoToTheTable();
        Play("server wallet fold_currency " + std::to_string(swords));
        Run(1);
        Game->Restart(false);
        GoToTheTable();
        ASSERT_TRUE(Event());
        ASSERT_EQ(Swords(), swords);
    }
    engine::Ref<Features::MiniSlot::MiniSlotGameContentEntity> Event() {
        return Get<Features::GlobalEvents::IGlobalEventsGameContentService>()
            .GetEntity<Features::MiniSlot::MiniSlotGameContentEntity>();
    }
    void EnterSlot() {
        Play("until MiniSlotFoldButton 30");
        Run(1);
        Play("tap MiniSlotFoldButton");
        ASSERT_TRUE(RunTo(Boot::GlobalState::LoadMiniSlotState));
        Run(1);
    }
    // Each spin stops on one of these, and pays so much.
    void SetSymbols(const std::string& probabilities, const std::string& rewards) {
        Server.Line().Server.SetTable("MiniSlot.Probabilities",
                                      "HasLucky,RewardType,Probabilities\n" + probabilities);
        Server.Line().Server.SetTable("MiniSlot.Rewards", "KingdomLevel,TypeReward,CountReward\n" + rewards);
    }
    template <class Service>
    Service& Of() {
        return Event()->Container().Get<Service>();
    }
    Features::MiniSlot::MiniSlotSaveData& Record() {
        return Of<Features::MiniSlot::MiniSlotRuntimeDataService>().SaveData();
    }
    std::int64_t Swords() { return Get<Rewards::Wallet>().FoldCurrency.Balance.Value(); }
};
