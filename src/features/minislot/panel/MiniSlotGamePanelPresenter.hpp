#pragma once

#include "features/minislot/panel/MiniSlotGamePanel.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::MiniSlot {

// Shows how the machine stands. The mode's states say when.
class MiniSlotGamePanelPresenter final : public Ui::PanelPresenter<MiniSlotGamePanel> {
public:
    engine::Task<> Initialize() override;
    // Everything at once, as it stands by the record.
    void ShowAll();
    // The machine drops to its place, and what the player taps rises from below.
    // Ends when everything stands in its place.
    engine::Task<> PlayOpening();

    void ShowWin();    // not yet taken, and its bars
    void ShowTotals(); // taken
    void ShowBet();
    void ShowSpins();
    // By the record, which is ahead of what the player has seen.
    void ShowBonusGame(double fadeSeconds);
    bool IsBonusGameShown() const { return _isBonusGameShown; }
    // A win only when there is one; none of them while the reel turns.
    void SetButtonsInput(bool isOn);

private:
    MiniSlotSaveData& Record() const { return _dataService->SaveData(); }

    bool _isBonusGameShown = false;
    engine::Config<MiniSlotRewardConfiguration> _rewardConfiguration;
    engine::Inject<Foundation::DateTimeCounter> _dateTimeCounter;
    engine::Inject<MiniSlotRuntimeDataService> _dataService;
    engine::Inject<MiniSlotMultiplySpinService> _multiplySpinService;
    engine::Inject<MiniSlotSpinService> _spinService;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
