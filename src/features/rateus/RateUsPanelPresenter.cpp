#include "features/rateus/RateUsPanelPresenter.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/rateus/RateUsAnimationMonoComponent.hpp"
#include "ui/components/CloseButtonProviderMonoComponent.hpp"

namespace Features::RateUs {

using namespace engine;

Task<> RateUsPanelPresenter::Initialize() {
    Panel()->ResolveMonoComponent<RateUsAnimationMonoComponent>()->PlayStarsAnimationLoop();
    return {};
}

Task<int> RateUsPanelPresenter::Play() {
    const CompletionSource<int> rating;
    const CancellationToken token = Panel()->DestroyToken();
    for (const auto& button :
         Panel()->ResolveMonoComponent<Ui::CloseButtonProviderMonoComponent>()->CloseButtons())
        _subscriptions += button->Clicked.Subscribe([this, rating] {
            _subscriptions.Clear();
            rating.Complete(0);
        });
    for (int stars = 1; stars <= std::ssize(Panel()->Stars); ++stars)
        _subscriptions += Panel()->Stars[std::size_t(stars - 1)]->Clicked.Subscribe([this, stars, rating] {
            _subscriptions.Clear();
            ProcessStarsInput(stars, rating);
        });
    co_return co_await rating.Wait().Under(token);
}

Task<> RateUsPanelPresenter::ProcessStarsInput(int stars, CompletionSource<int> rating) {
    const CancellationToken token = Panel()->DestroyToken();
    co_await Panel()->ResolveMonoComponent<RateUsAnimationMonoComponent>()->PlayPumpStarsAnimation(stars);
    co_await Pause(1, token);
    rating.Complete(stars);
}

}
