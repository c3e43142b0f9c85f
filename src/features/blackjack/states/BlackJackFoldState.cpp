#include "features/blackjack/states/BlackJackFoldState.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/autobattle/IFoldEventProgressService.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;
using namespace Rewards;

Task<> BlackJackFoldState::Enter(CancellationToken token) {
    co_await WasCancelled(Pause(WaitForPause(), MachineToken()));
    PlaySound(AudioClipName::BlackJackStartMoveCard);
    ResetRewardViews();
    _wallet->FoldCurrency.ShowWinnings();
    HideScore();
    if (!token.IsCancelled()) {
        PlaySound(AudioClipName::BlackJackFoldCards);
        co_await Tolerate(MoveCardsToFold());
    }
    ShowProgressOfCardBattle();
    EndState(token);
}

// Event cards fly to their bar first.
float BlackJackFoldState::WaitForPause() {
    auto* flyingEffects = _flyingEffectsService.Find();
    const auto eventCards = flyingEffects ? flyingEffects->EventCardEffect() : nullptr;
    return eventCards && !eventCards->IsPlaying() ? 0.35f : 0.1f;
}

Task<> BlackJackFoldState::MoveCardsToFold() {
    const Ref<Foundation::Actor> button = _runtimeService->FoldButton();
    if (!button)
        co_return; // its event has just ended
    CompletionSource<> firstCard;
    PumpFoldButton(firstCard.Wait());
    const Vector3 position = button->GetTransform().Position();
    co_await _cardViewService->MoveCardsToFold({position.x, position.y, 0}, std::move(firstCard),
                                               MachineToken());
}

Task<> BlackJackFoldState::PumpFoldButton(Task<> firstCard) {
    co_await firstCard;
    const Ref<Foundation::Actor> button = _runtimeService->FoldButton();
    const auto view = button ? button->ResolveMonoComponent<IResourceViewForEffectsComponent>() : nullptr;
    if (view)
        view->ForcePlay();
}

void BlackJackFoldState::ShowProgressOfCardBattle() {
    auto* content = _contentService.Find();
    const auto cardBattle =
        content ? content->GetEntity<AutoBattle::IAutoBattleGameContentEntity>() : nullptr;
    if (cardBattle)
        cardBattle->FoldEventProgressService().ShowProgress();
}

}
