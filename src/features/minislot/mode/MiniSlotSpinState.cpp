#include "features/minislot/mode/MiniSlotSpinState.hpp"

#include "features/minislot/mode/MiniSlotResolveWaitForSpinState.hpp"
#include "features/minislot/mode/MiniSlotRewardSpinState.hpp"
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
    Presenter().ShowAll(); // as it was before the tap
    co_await EnterNext<MiniSlotResolveWaitForSpinState>(token);
}

Task<bool> MiniSlotSpinState::Play(CancellationToken token) {
    const int bet = _multiplySpinService->CurrentValue();
    MiniSlotSpin& spin = _shownSpin->Spin;
    spin = _spinService->Play();
    CountForQuests(bet, token); // the game may be closed while the reel turns
    PlaySound(AudioClipName::MiniSlotSpinning);
    Panel().Lamps->SetFast(true);
    co_await Panel().Reel->Spin(spin, token);
    Panel().Lamps->SetFast(false);
    PlaySound(AudioClipName::MiniSlotStopSpinning);
    co_return co_await _spinService->Payment().Under(token);
}

Task<> MiniSlotSpinState::CountForQuests(int bet, CancellationToken token) {
    if (co_await _spinService->Payment().Under(token))
        _questService->HandleProgressQuest(Progression::QuestType::UseSpinSlot, bet);
}

}
