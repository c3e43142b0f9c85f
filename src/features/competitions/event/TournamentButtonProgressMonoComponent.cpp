#include "features/competitions/event/TournamentButtonProgressMonoComponent.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/scene/SceneObject.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "features/competitions/event/TournamentProgressBarAnimationMonoComponent.hpp"
#include "features/competitions/panel/TournamentTrackView.hpp"

namespace Features::Competitions {

using namespace engine;

Task<> TournamentButtonProgressMonoComponent::UpdateProgressBar(ProgressPicture before,
                                                                std::vector<ProgressStep> steps,
                                                                CancellationToken token) {
    const auto screen = _panelService->GetOpenedPanel<BlackJack::IBlackJackGamePanel>();
    if (!screen)
        co_return;
    const Ref bar(_progressBar.Instantiate(screen->HideButtonsCanvasGroup().Holder()));
    const AtEnd remove([bar] {
        if (bar)
            bar->Destroy();
    });
    bar->SetSiblingIndex(0); // behind the buttons
    bar->GetTransform().SetPosition(GetTransform().Position());
    auto& track = *bar->GetInChildren<TournamentTrackView>();
    auto& animation = *bar->Get<TournamentProgressBarAnimationMonoComponent>();
    track.Show(before);
    co_await animation.PlayOpenAnimation(token);
    co_await track.Play(std::move(steps), token);
    co_await Pause(0.3, token);
    co_await animation.PlayCloseAnimation(token);
}

}
