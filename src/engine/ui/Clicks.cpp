#include "engine/ui/Clicks.hpp"

#include "engine/tasks/Pace.hpp"

namespace engine {

Task<> WaitForClick(std::vector<Ref<Button>> buttons, CancellationToken token) {
    token.ThrowIfCancelled();
    if (Pace::Current().IsInstant())
        co_return;
    const CompletionSource<> clicked;
    const Subscription withoutPlayer =
        Pace::Current().TurnedInstant.Subscribe([clicked] { clicked.Complete(); });
    Subscriptions subscriptions;
    for (const auto& button : buttons)
        subscriptions += button->Clicked.Subscribe([clicked] { clicked.Complete(); });
    co_await clicked.Wait(token);
}

void SetInput(const std::vector<Ref<Button>>& buttons, bool isOn) {
    for (const auto& button : buttons)
        if (button)
            button->SetInteractable(isOn);
}

}
