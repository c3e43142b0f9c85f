#include "engine/ui/Clicks.hpp"

namespace engine {

Task<> WaitForClick(std::vector<Ref<Button>> buttons, CancellationToken token) {
    const CompletionSource<> clicked;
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
