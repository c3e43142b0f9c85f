#include "features/autobattle/board/AutoBattleGameDeckViewMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

namespace Features::AutoBattle {

using namespace engine;

void AutoBattleGameDeckViewMonoComponent::OnStarted() {
    auto& autoRoll = _autoRollService->AutoRollEnabled();
    _subscriptions += autoRoll.OnValueChanged([this](bool isOn) { ShowAutoRoll(isOn); });
    ShowAutoRoll(autoRoll.Value());
    auto& balance = _wallet->FoldCurrency.Balance;
    _subscriptions += balance.OnValueChanged([this](std::int64_t count) { ShowCount(count); });
    ShowCount(balance.Value());
}

void AutoBattleGameDeckViewMonoComponent::ShowCount(std::int64_t count) {
    _counterText->SetText(std::to_string(std::max<std::int64_t>(0, count)));
}

void AutoBattleGameDeckViewMonoComponent::ShowAutoRoll(bool isOn) {
    _title->SetText(isOn ? "AUTO" : "TAP");
    _hint->SetText(isOn ? "STOP" : "HOLD");
    if (std::exchange(_isAutoRollOn, isOn) == isOn || !isOn)
        return;
    _autoRollActivateParticles->Play();
    PunchRotation(*_pumped, {0, 0, 8}, 0.4);
}

void AutoBattleGameDeckViewMonoComponent::Pump() {
    _pump.Kill(Killing::Complete);
    _pump = PunchScale(*_pumped, {0.05f, -0.04f, 0}, 0.2, 4);
}

}
