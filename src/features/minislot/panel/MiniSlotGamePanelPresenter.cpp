#include "features/minislot/panel/MiniSlotGamePanelPresenter.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/ui/Fades.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"

namespace Features::MiniSlot {

using namespace engine;
using Foundation::TextToLettersConverter;

Task<> MiniSlotGamePanelPresenter::Initialize() {
    Panel()->ResolveMonoComponent<Ui::DateTimeCounterViewTextMonoComponent>()->Initialize(*_dateTimeCounter);
    Panel()->CoinsProgress->Initialize(_rewardConfiguration->CoinsMultipliers);
    Panel()->EnergyProgress->Initialize(_rewardConfiguration->EnergyMultipliers);
    ShowAll();
    _subscriptions += _multiplySpinService->OnUpdateValue.Subscribe([this] { ShowBet(); });
    _subscriptions += _wallet->FoldCurrency.Balance.OnValueChanged([this](std::int64_t) {
        ShowSpins();
        ShowBet(); // more swords allow more
    });
    return {};
}

void MiniSlotGamePanelPresenter::ShowAll() {
    Panel()->Reel->Show(Record().MiniSlotRewardTypes);
    Panel()->Lamps->SetFast(false);
    Panel()->CurrentCoins->Show(Record().CurrentMoneyPlayer);
    Panel()->CurrentEnergy->Show(Record().CurrentEnergyPlayer);
    ShowWin();
    ShowTotals();
    ShowBet();
    ShowBonusGame(0);
    SetButtonsInput(false);
}

Task<> MiniSlotGamePanelPresenter::PlayOpening() {
    const auto slide = [](Transform& part, float way, double seconds) {
        const float end = part.LocalPosition().y;
        return MoveLocalYTo(part, end, seconds).SetFrom(end + way).SetEase(Ease::OutBack).Wait();
    };
    slide(*Panel()->Machine, 60, 0.35);
    return slide(*Panel()->Console, -420, 0.4);
}

void MiniSlotGamePanelPresenter::ShowWin() {
    constexpr double duration = 0.25;
    Panel()->CurrentCoins->Roll(Record().CurrentMoneyPlayer);
    Panel()->CurrentEnergy->Roll(Record().CurrentEnergyPlayer);
    Panel()->CoinsProgress->SetProgress(Record().MultiplierCoins, duration);
    Panel()->EnergyProgress->SetProgress(Record().MultiplierEnergy, duration);
}

void MiniSlotGamePanelPresenter::ShowTotals() {
    const auto show = [](Text& total, std::int64_t amount) {
        total.SetText(TextToLettersConverter::FormatValue(amount));
        total.GetTransform().Parent()->Holder().SetActive(amount > 0);
        return amount > 0;
    };
    const bool hasCoins = show(*Panel()->AllMoney, Record().MoneyReward);
    const bool hasEnergy = show(*Panel()->AllEnergy, Record().EnergyReward);
    FadeTo(*Panel()->BottomRewards, hasCoins || hasEnergy ? 1 : 0, 0.15);
}

void MiniSlotGamePanelPresenter::ShowBet() {
    Panel()->Multiplier->SetText(
        "x" + TextToLettersConverter::FormatWithSpace(_multiplySpinService->CurrentValue()));
    CanvasGroup& maxBet = *Panel()->MaxBetTitle;
    if (_multiplySpinService->IsMaxBet() && !maxBet.Holder().IsActiveItself())
        FadeTo(maxBet, 1, 0.2).SetFrom(0);
    maxBet.Holder().SetActive(_multiplySpinService->IsMaxBet());
}

void MiniSlotGamePanelPresenter::ShowSpins() {
    Panel()->CountSpins->SetText(_isBonusGameShown ? "FREE"
                                                   : std::to_string(_wallet->FoldCurrency.Balance.Value()));
}

void MiniSlotGamePanelPresenter::ShowBonusGame(double fadeSeconds) {
    _isBonusGameShown = Record().IsBonusGame;
    FadeTo(*Panel()->BonusSkin, _isBonusGameShown ? 1 : 0, fadeSeconds);
    SceneObject& takeWin = Panel()->TakeWinButton->Holder();
    takeWin.SetActive(!_isBonusGameShown); // one tap would throw the free spins away
    ScaleTo(takeWin.GetTransform(), 1, fadeSeconds).SetFrom(Vector3::All(0)).SetEase(Ease::OutBack);
    ShowSpins();
}

void MiniSlotGamePanelPresenter::SetButtonsInput(bool isOn) {
    if (!Panel())
        return;
    Panel()->SpinButtonView->SetReady(isOn, _spinService->CanSpin());
    Panel()->TakeWinButton->SetInteractable(isOn && _spinService->HasPendingWin());
    Panel()->ExitButton->SetInteractable(isOn);
    Panel()->MultiplySpinButton->SetInteractable(isOn);
    FadeTo(*Panel()->MultiplierGroup, isOn && !_multiplySpinService->IsHeld() ? 1.f : 0.6f, 0.15);
}

}
