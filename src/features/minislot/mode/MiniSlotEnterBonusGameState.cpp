#include "features/minislot/mode/MiniSlotEnterBonusGameState.hpp"

#include "features/minislot/mode/MiniSlotResolveWaitForSpinState.hpp"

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

}
