#include "features/minislot/mode/MiniSlotTakeWinState.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/minislot/mode/MiniSlotResolveWaitForSpinState.hpp"

namespace Features::MiniSlot {

using namespace engine;
using Presentation::EffectName;

Task<> MiniSlotTakeWinState::Enter(CancellationToken token) {
    ShowTakenWin();
    if (GoesOnByItself())
        co_await Pause(0.4, token); // a player's next tap need not wait
    co_await EnterNext<MiniSlotResolveWaitForSpinState>(token);
}

void MiniSlotTakeWinState::ShowTakenWin() {
    const bool hasCoins = Panel().CurrentCoins->Value() > Record().CurrentMoneyPlayer;
    const bool hasEnergy = Panel().CurrentEnergy->Value() > Record().CurrentEnergyPlayer;
    if (hasCoins || hasEnergy) {
        const auto effect = _effectsService->GetEffect(!hasEnergy  ? EffectName::MiniSlotCoins
                                                       : !hasCoins ? EffectName::MiniSlotEnergy
                                                                   : EffectName::MiniSlotEnergyAndCoins);
        effect->GetTransform().SetPosition(Panel().MoneyFXTarget->Position());
        effect->Play();
    }
    Presenter().ShowWin();
    Presenter().ShowTotals();
    _multiplySpinService->UpdateValue();
}

}
