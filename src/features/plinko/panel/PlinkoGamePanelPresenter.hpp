#pragma once

#include "features/plinko/panel/PlinkoGamePanel.hpp"
#include "features/plinko/rules/PlinkoMultiplyBallsService.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "presentation/bets/BetNotice.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Plinko {

class PlinkoGamePanelPresenter final : public Ui::PanelPresenter<PlinkoGamePanel> {
public:
    engine::Event<> ExitTapped;

    engine::Task<> Initialize() override;
    // Not while a ball is in play.
    void SetButtonsInput(bool isOn);
    PlinkoProgressRewardsMonoComponent& Progress() const { return *Panel()->Progress; }

private:
    void ShowBalls(std::int64_t balls);
    void ShowMultiplier();
    void ShowMaxBetTitle(bool isMax);
    void RaiseBet();

    engine::Inject<Foundation::DateTimeCounter> _dateTimeCounter;
    engine::Inject<PlinkoDataService> _dataService;
    engine::Inject<PlinkoMultiplyBallsService> _multiplyBallsService;
    engine::Inject<Presentation::BetNotice> _betNotice;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
