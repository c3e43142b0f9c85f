#include "features/raids/attack/BiomeAttackTutorialGameLoopState.hpp"

#include "engine/base/AtEnd.hpp"
#include "presentation/tutorial/HandAnimationMonoComponent.hpp"
#include "presentation/tutorial/HandTransformResolverMonoComponent.hpp"

namespace Features::Raids {

using namespace engine;
using namespace Presentation;

Task<BiomeAttackGameLoopState::Target>
BiomeAttackTutorialGameLoopState::ChooseTarget(CancellationToken token) {
    const auto panel = Presenter().Panel();
    panel->RevengeButton->Holder().SetActive(false);
    co_await _dialogueSystemService->PlayTutorialDialogue(StageId::BiomeAttack).Under(token);
    const Ref<Foundation::Actor> hand = _tutorialFactory->SpawnHand(panel->Holder());
    const AtEnd destroy([hand] {
        if (hand)
            hand->Holder().Destroy();
    });
    hand->ResolveMonoComponent<HandTransformResolverMonoComponent>()->SetPositionUI(
        *Presenter().Targets().front().Mark->Holder().Rect());
    hand->ResolveMonoComponent<HandAnimationMonoComponent>()->Play();
    const Target target = co_await BiomeAttackGameLoopState::ChooseTarget(token);
    _tutorialService->CompleteTutorial(StageId::BiomeAttack);
    co_return target;
}

}
