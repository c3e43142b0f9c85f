#include "features/minislot/mode/MiniSlotRewardSpinState.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/minislot/mode/MiniSlotEnterBonusGameState.hpp"
#include "features/minislot/mode/MiniSlotExitBonusGameState.hpp"
#include "features/minislot/mode/MiniSlotResolveWaitForSpinState.hpp"
#include "features/minislot/mode/MiniSlotTakeWinState.hpp"

namespace Features::MiniSlot {

using namespace engine;
using Presentation::AudioClipName;

Task<> MiniSlotRewardSpinState::Enter(CancellationToken token) {
    const MiniSlotSpin& spin = _shownSpin->Spin;
    if (spin.Reward.Type >= MiniSlotRewardType::Joker) {
        PlaySound(AudioClipName::MiniSlotMainRewardJoker);
        Panel().Reel->Bomb();
        if (spin.WasBonusGame)
            co_return co_await EnterNext<MiniSlotExitBonusGameState>(token);
        co_return co_await EnterNext<MiniSlotTakeWinState>(token);
    }
    const bool isCoin = spin.Reward.Type == MiniSlotRewardType::Coin;
    PlaySound(isCoin ? AudioClipName::MiniSlotCoinsProgress : AudioClipName::MiniSlotEnergyProgress);
    PlaySound(isCoin ? AudioClipName::MiniSlotMainRewardCoins : AudioClipName::MiniSlotMainRewardEnergy);
    Panel().Reel->Flash();
    Presenter().ShowWin();
    const bool isBonusStart = Record().IsBonusGame && !spin.WasBonusGame;
    if (isBonusStart) {
        _shownSpin->Haste = nullptr; // this comes seldom enough to be seen
        co_await Pause(0.8, token);  // with the full bar
    } else if (GoesOnByItself())
        co_await Pause(0.25, token); // a player's next tap need not wait
    if (isBonusStart)
        co_await EnterNext<MiniSlotEnterBonusGameState>(token);
    else
        co_await EnterNext<MiniSlotResolveWaitForSpinState>(token);
}

}
