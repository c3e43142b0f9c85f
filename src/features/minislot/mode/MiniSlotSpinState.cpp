#include "features/minislot/mode/MiniSlotSpinState.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/minislot/mode/MiniSlotBonusGameStates.hpp"
#include "features/minislot/mode/MiniSlotTakeWinState.hpp"
#include "features/minislot/mode/MiniSlotWaitSpinState.hpp"
#include "logging/Log.hpp"

namespace Features::MiniSlot {

using namespace engine;
using Presentation::AudioClipName;

Task<> MiniSlotSpinState::Enter(CancellationToken token) {
    bool isPaid = false;
    try {
        isPaid = co_await Play(token);
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        Log::MiniSlot::Error("A spin was broken off: {}", error.what());
    }
    if (isPaid)
        co_return co_await EnterNext<MiniSlotRewardSpinState>(token);
    _autoSpinRunner->DisableAutoSpin();
    Presenter().Initialize(); // as it was before the tap
    co_await EnterNext<MiniSlotResolveWaitForSpinState>(token);
}

Task<bool> MiniSlotSpinState::Play(CancellationToken token) {
    const int bet = _multiplySpinService->CurrentValue();
    MiniSlotSpin& spin = _shownSpin->Spin;
    spin = _spinService->Play();
    PlaySound(AudioClipName::MiniSlotSpinning);
    Panel().Lamps->SetFast(true);
    co_await Panel().Reel->Spin(spin, token);
    Panel().Lamps->SetFast(false);
    PlaySound(AudioClipName::MiniSlotStopSpinning);
    if (!co_await _spinService->Payment().Under(token))
        co_return false;
    _questService->HandleProgressQuest(Progression::QuestType::UseSpinSlot, bet);
    co_return true;
}

Task<> MiniSlotRewardSpinState::Enter(CancellationToken token) {
    const MiniSlotSpin& spin = _shownSpin->Spin;
    if (spin.Reward.Type >= MiniSlotRewardType::Joker) {
        PlaySound(AudioClipName::MiniSlotMainRewardJoker);
        co_await Panel().Reel->Bomb(token);
        if (spin.WasBonusGame)
            co_return co_await EnterNext<MiniSlotExitBonusGameState>(token);
        co_return co_await EnterNext<MiniSlotTakeWinState>(token);
    }
    const bool isCoin = spin.Reward.Type == MiniSlotRewardType::Coin;
    PlaySound(isCoin ? AudioClipName::MiniSlotCoinsProgress : AudioClipName::MiniSlotEnergyProgress);
    PlaySound(isCoin ? AudioClipName::MiniSlotMainRewardCoins : AudioClipName::MiniSlotMainRewardEnergy);
    Panel().Reel->Flash();
    Presenter().ShowWin();
    co_await Pause(0.25, token);
    if (Record().IsBonusGame && !spin.WasBonusGame)
        co_await EnterNext<MiniSlotEnterBonusGameState>(token);
    else
        co_await EnterNext<MiniSlotResolveWaitForSpinState>(token);
}

}
