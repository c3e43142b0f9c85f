#include "features/hunt/DuckHuntTutorialGameLoopState.hpp"

#include "engine/tasks/Pace.hpp"
#include "foundation/collections/CollectionExtensions.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "presentation/tutorial/HandAnimationMonoComponent.hpp"
#include "presentation/tutorial/HandTransformResolverMonoComponent.hpp"

namespace Features::Hunt {

using namespace engine;
using namespace Presentation;

namespace {

constexpr double secondsBetweenDucks = 0.1;
constexpr double secondsOfHesitation = 3;

}

Task<> DuckHuntTutorialGameLoopState::Enter(CancellationToken token) {
    co_await _dialogueSystemService->PlayTutorialDialogue(StageId::DuckHunt);
    token.ThrowIfCancelled();
    const Task<> hunt = DuckHuntGameLoopState::Enter(token);
    ShowHandAfter(ShowDucksFromBottom(token));
    co_await hunt;
}

Task<> DuckHuntTutorialGameLoopState::Exit(CancellationToken token) {
    HideHand();
    return DuckHuntGameLoopState::Exit(std::move(token));
}

Task<> DuckHuntTutorialGameLoopState::ShowDucksFromBottom(CancellationToken token) {
    std::vector<Task<>> shows;
    for (const Ref<DuckActor>& duck : _spawner->Ducks())
        shows.push_back(duck->PlayShow(secondsBetweenDucks * double(shows.size()), token));
    return WhenAll(std::move(shows));
}

void DuckHuntTutorialGameLoopState::OnDuckClick(DuckActor& duck) {
    DuckHuntGameLoopState::OnDuckClick(duck);
    if (!_runtimeService->IsOver())
        ShowHandAfter(Pause(secondsOfHesitation));
}

Task<> DuckHuntTutorialGameLoopState::Complete(CancellationToken token) {
    HideHand();
    Foundation::Tolerate<Log::Tutorial>("The first hunt will be guided again:",
                                        _tutorialService->CompleteTutorial(StageId::DuckHunt));
    return DuckHuntGameLoopState::Complete(std::move(token));
}

Task<> DuckHuntTutorialGameLoopState::ShowHandAfter(Task<> wait) {
    HideHand();
    co_await wait.Under(_waiting.Token());
    if (_runtimeService->IsOver())
        co_return;
    const Ref<DuckActor> duck = Foundation::CollectionExtensions::GetRandom(_spawner->Ducks());
    _activeHand = _tutorialFactory->SpawnHand(PanelPresenter().Panel()->Holder());
    _activeHand->ResolveMonoComponent<HandTransformResolverMonoComponent>()->SetPositionWorld(duck->Target());
    _activeHand->ResolveMonoComponent<HandAnimationMonoComponent>()->Play();
}

void DuckHuntTutorialGameLoopState::HideHand() {
    _waiting.Cancel();
    _waiting = {};
    if (_activeHand)
        _activeHand->Holder().Destroy();
    _activeHand = nullptr;
}

}
