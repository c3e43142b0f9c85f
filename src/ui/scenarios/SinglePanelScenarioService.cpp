#include "ui/scenarios/SinglePanelScenarioService.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/reflection/Reflection.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "engine/ui/Clicks.hpp"
#include "logging/Log.hpp"
#include "ui/components/CloseButtonProviderMonoComponent.hpp"
#include "ui/panels/PanelAnimationsMonoComponent.hpp"
#include "ui/scenarios/ICustomScenario.hpp"

#include <algorithm>

namespace Ui {

using namespace engine;
using Global::PanelName;

namespace {

using CoveredPanels = std::vector<Ref<PanelAnimationsMonoComponent>>;

// They take no taps while a window lies over them.
CoveredPanels Cover(const std::vector<Ref<PanelBase>>& panels) {
    CoveredPanels covered;
    for (const auto& panel : panels) {
        // What the windows wait for may only come when the player has tapped there.
        if (panel->PanelName() == PanelName::ReconnectionPanel)
            continue;
        covered.push_back(panel->ResolveMonoComponent<PanelAnimationsMonoComponent>());
        covered.back()->CoverInput();
    }
    return covered;
}

void Uncover(const CoveredPanels& panels) {
    for (const auto& panel : panels)
        if (panel)
            panel->UncoverInput();
}

}

Task<> SinglePanelScenarioService::OpenPanel(PanelName panelName) {
    if (IPanelTapGuard* guard = _tapGuard.Find(); guard && !co_await guard->LetsPanelsOpen())
        co_return;
    co_await ApplyPanelScenario(panelName);
}

Task<> SinglePanelScenarioService::ApplyPanelScenario(PanelName panelName) {
    if (_panelService->GetPanel(panelName))
        co_return; // its button was tapped as it opened by itself
    Log::Gameplay::Debug("Start scenario for {}", NameOf(panelName));
    if (_mainScenarioInProgress) {
        co_await OpenSubPanel(panelName);
        co_return;
    }
    _mainScenarioInProgress = true;
    const AtEnd restore([this, covered = Cover(_panelService->GetOpenedPanels())] {
        Uncover(covered);
        _mainScenarioInProgress = false;
    });
    const Task<> scenario = PlayPanelScenario(panelName);
    co_await scenario.Under(_cts.Token());
    Log::Gameplay::Debug("End scenario for {}", NameOf(panelName));
}

Task<> SinglePanelScenarioService::OpenSubPanel(PanelName panelName) {
    Log::Gameplay::Debug("Start Sub scenario for {}", NameOf(panelName));
    std::vector<Ref<PanelBase>> opened = _panelService->GetOpenedPanels();
    opened.erase(opened.begin(), opened.end() - std::min<std::ptrdiff_t>(1, std::ssize(opened)));
    const AtEnd restore([covered = Cover(opened)] { Uncover(covered); });
    co_await PlayPanelScenario(panelName);
    Log::Gameplay::Debug("End Sub scenario for {}", NameOf(panelName));
}

Task<> SinglePanelScenarioService::WaitForLast(CancellationToken token) {
    while (_windows > 0)
        co_await NextFrame(token);
}

Task<> SinglePanelScenarioService::PlayPanelScenario(PanelName panelName) {
    ++_windows;
    const AtEnd leave([this] { --_windows; });
    const auto presenter =
        co_await _panelService->OpenPanelWithPresenterHidden<IPanelPresenterLogic>(panelName);
    const Ref<PanelBase> panel = presenter->GetPanel();
    if (!panel)
        co_return; // somebody closed it while it was being filled
    bool isClosedAlready = false;
    const Subscription closing = _panelService->PanelClosed().Subscribe(
        [&](PanelName closed) { isClosedAlready |= closed == panelName; });
    const Task<> visit = WaitForEnd(presenter, panel);
    co_await Ended(visit); // a window that fails closes all the same
    const bool isStillOpen = panel && !panel->Holder().IsDoomed();
    if (isStillOpen)
        co_await _panelService->HidePanelWithAnimation(panelName);
    else if (!_cts.Token().IsCancelled()) {
        // It went with its scene: its presenter hasn't heard of it.
        if (!isClosedAlready && !presenter->GetPanel())
            co_await presenter->OnClosed();
        Log::Gameplay::Debug("Panel was closed, skip scenario");
    }
    if (isStillOpen)
        visit.Result();
}

Task<> SinglePanelScenarioService::WaitForEnd(Share<IPanelPresenterLogic> presenter, Ref<PanelBase> panel) {
    const CancellationToken token = panel->DestroyToken();
    co_await WasCancelled(presenter->Show());
    if (Pace::Current().IsInstant())
        co_return; // nobody is there to answer
    const auto provider = panel->ResolveMonoComponent<CloseButtonProviderMonoComponent>();
    if (const auto custom = presenter.As<ICustomScenario>())
        co_await custom->Play(token);
    else // a panel without close buttons waits until somebody closes it
        co_await WaitForClick(provider ? provider->CloseButtons() : std::vector<Ref<Button>>(), token);
}

}
