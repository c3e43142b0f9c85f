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
    constexpr double hurry = 4; // the reel can still be seen to stop
    const int bet = _multiplySpinService->CurrentValue();
    MiniSlotSpin& spin = _shownSpin->Spin;
    spin = _spinService->Play();
    const Task<bool> payment = CountOncePaid(bet, token); // the game may be closed while the reel turns
    _shownSpin->Haste = _haste->Allow(hurry);
    PlaySound(AudioClipName::MiniSlotSpinning);
    Panel().Lamps->SetFast(true);
    co_await Panel().Reel->Spin(spin, token);
    Panel().Lamps->SetFast(false);
    PlaySound(AudioClipName::MiniSlotStopSpinning);
    co_return co_await payment;
}

Task<bool> MiniSlotSpinState::CountOncePaid(int bet, CancellationToken token) {
    const bool isPaid = co_await _spinService->Payment().Under(token);
    if (isPaid)
        _questService->HandleProgressQuest(Progression::QuestType::UseSpinSlot, bet);
    co_return isPaid;
}

}
