#include "features/plinko/states/PlinkoTutorialGameLoopState.hpp"

#include "foundation/collections/CollectionExtensions.hpp"
#include "presentation/tutorial/HandAnimationMonoComponent.hpp"
#include "presentation/tutorial/HandTransformResolverMonoComponent.hpp"

namespace Features::Plinko {

using namespace engine;
using namespace Presentation;

Task<> PlinkoTutorialGameLoopState::Enter(CancellationToken token) {
    co_await PlinkoGameLoopState::Enter(token);
    if (token.IsCancelled())
        co_return;
    const auto target = Foundation::CollectionExtensions::GetRandom(Scene().Targets());
    _hand = _tutorialFactory->SpawnHand(Presenter().Panel()->Holder());
    _hand->ResolveMonoComponent<HandTransformResolverMonoComponent>()->SetPositionWorld(
        target->GetTransform());
    _hand->ResolveMonoComponent<HandAnimationMonoComponent>()->Play();
}

Task<> PlinkoTutorialGameLoopState::Exit(CancellationToken token) {
    if (_hand)
        _hand->Holder().Destroy();
    return PlinkoGameLoopState::Exit(std::move(token));
}

void PlinkoTutorialGameLoopState::OnPointerDown(int indexTarget, const CancellationToken& token) {
    _tutorialService->CompleteTutorial(StageId::Plinko);
    if (_hand)
        _hand->Holder().Destroy();
    PlinkoGameLoopState::OnPointerDown(indexTarget, token);
}

}
