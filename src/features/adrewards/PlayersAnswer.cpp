#include "features/adrewards/PlayersAnswer.hpp"

#include "ui/components/CloseButtonProviderMonoComponent.hpp"

namespace Features::AdRewards {

using namespace engine;

Task<bool> WaitForInput(Ref<RewardForAdsPanel> panel, CancellationToken token) {
    const CompletionSource<bool> answer;
    Subscriptions taps;
    taps += panel->Button->Clicked.Subscribe([answer] { answer.Complete(true); });
    if (const auto provider = panel->ResolveMonoComponent<Ui::CloseButtonProviderMonoComponent>())
        for (const Ref<Button>& button : provider->CloseButtons())
            taps += button->Clicked.Subscribe([answer] { answer.Complete(false); });
    co_return co_await answer.Wait(token);
}

}
