#include "features/minislot/mode/MiniSlotBonusGameStates.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/minislot/mode/MiniSlotWaitSpinState.hpp"

namespace Features::MiniSlot {

using namespace engine;

Task<> MiniSlotEnterBonusGameState::Enter(CancellationToken token) {
    using enum MiniSlotRewardType;
    PlaySound(Presentation::AudioClipName::MiniSlotEntryBonus);
    _questService->HandleProgressQuest(Progression::QuestType::BonusSlot, 1);
    _effectsService->PlayConfettiOnBordersOfScreen(Panel().DestroyToken(), true);
    Presenter().ShowBonusGame(0.3);
    _autoSpinRunner->ShowState();
    Panel().Reel->Show({Coin, Coin, Coin});
    co_await Panel().EnterBonus->PlayEnterBonusMode(token);
    co_await EnterNext<MiniSlotResolveWaitForSpinState>(token);
}

Task<> MiniSlotExitBonusGameState::Enter(CancellationToken token) {
    ShowTakenWin();
    co_await Pause(0.6, token);
    Presenter().ShowBonusGame(0.4);
    _autoSpinRunner->ShowState();
    Panel().Reel->Show({});
    co_await EnterNext<MiniSlotResolveWaitForSpinState>(token);
}

}
