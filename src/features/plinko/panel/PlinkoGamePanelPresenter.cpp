#include "features/plinko/panel/PlinkoGamePanelPresenter.hpp"

#include "engine/ui/Clicks.hpp"
#include "engine/ui/Fades.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"

#include <fmt/format.h>

namespace Features::Plinko {

using namespace engine;

Task<> PlinkoGamePanelPresenter::Initialize() {
    auto& balls = _wallet->EventAccount()->Balance;
    _subscriptions += balls.OnValueChanged([this](const std::int64_t& count) { ShowBalls(count); });
    _subscriptions += _multiplyBallsService->OnUpdateValue.Subscribe([this] { ShowMultiplier(); });
    _subscriptions += Panel()->MultiplierButton->Clicked.Subscribe([this] { RaiseBet(); });
    _subscriptions += Panel()->ExitButton->Clicked.Subscribe([this] { ExitTapped.Raise(); });
    Panel()->ResolveMonoComponent<Ui::DateTimeCounterViewTextMonoComponent>()->Initialize(*_dateTimeCounter);
    ShowBalls(balls);
    ShowMultiplier();
    Progress().SpawnAllRewards();
    SetButtonsInput(false);
    return {};
}

void PlinkoGamePanelPresenter::ShowBalls(std::int64_t balls) {
    Panel()->BallsCounter->SetText(std::to_string(balls));
    ShowMultiplier(); // more balls allow more
}

void PlinkoGamePanelPresenter::ShowMultiplier() {
    const bool isMax = _multiplyBallsService->IsMaxBet();
    Panel()->MultiplierButton->Holder().SetActive(!_dataService->AreAllPrizesWon()); // or nothing falls
    Panel()->MultiplierCounter->SetText(fmt::format("x{}", _multiplyBallsService->CurrentValue()));
    ShowMaxBetTitle(isMax);
    Panel()->MultiplierImage->SetSprite(isMax ? Panel()->MaxMultiplierButton
                                              : Panel()->DefaultMultiplierButton);
}

void PlinkoGamePanelPresenter::ShowMaxBetTitle(bool isMax) {
    CanvasGroup& title = *Panel()->MaxBetTitle;
    if (isMax && !title.Holder().IsActiveItself())
        FadeTo(title, 1, 0.2).SetFrom(0);
    title.Holder().SetActive(isMax);
}

void PlinkoGamePanelPresenter::RaiseBet() {
    _multiplyBallsService->IncrementValue();
    _betNotice->Show(_multiplyBallsService->Text(), _multiplyBallsService->IsMaxBet(), Panel()->BetNotice);
}

void PlinkoGamePanelPresenter::SetButtonsInput(bool isOn) {
    if (Panel())
        engine::SetInput(
            {Panel()->ExitButton, Panel()->InfoButton, Panel()->BagButton, Panel()->MultiplierButton}, isOn);
}

}
