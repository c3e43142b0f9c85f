#include "features/raids/gates/GatesRobberyTutorialGameLoopState.hpp"

#include "engine/base/AtEnd.hpp"
#include "presentation/tutorial/HandAnimationMonoComponent.hpp"
#include "presentation/tutorial/HandTransformResolverMonoComponent.hpp"

namespace Features::Raids {

using namespace engine;
using namespace Presentation;

Task<Ref<GateView>> GatesRobberyTutorialGameLoopState::ChooseGate(CancellationToken token) {
    const auto& scene = _sceneService->GameSceneComponentsProvider();
    const bool isFirst = scene.ClosedGates().size() == scene.Gates.size();
    if (isFirst)
        co_await _dialogueSystemService->PlayTutorialDialogue(StageId::GatesRobbery).Under(token);
    const CancellationSource hand = CancellationSource::Linked({token});
    const AtEnd hide([hand] { hand.Cancel(); });
    ShowHand(isFirst ? 0 : 3, hand.Token());
    co_return co_await GatesRobberyGameLoopState::ChooseGate(token);
}

Task<> GatesRobberyTutorialGameLoopState::ShowHand(double afterSeconds, CancellationToken token) {
    co_await Seconds(afterSeconds, token);
    const auto panel = _panelService->GetOpenedPanel<GatesRobberyGamePanel>();
    const auto gate = _sceneService->GameSceneComponentsProvider().ClosedGates().front();
    const Ref<Foundation::Actor> hand = _tutorialFactory->SpawnHand(panel->Holder());
    const AtEnd destroy([hand] {
        if (hand)
            hand->Holder().Destroy();
    });
    hand->ResolveMonoComponent<HandTransformResolverMonoComponent>()->SetPositionWorld(gate->GetTransform());
    hand->ResolveMonoComponent<HandAnimationMonoComponent>()->Play();
    co_await CompletionSource<>().Wait(token); // until it is taken away
}

void GatesRobberyTutorialGameLoopState::Complete() {
    _tutorialService->CompleteTutorial(StageId::GatesRobbery);
    GatesRobberyGameLoopState::Complete();
}

}
