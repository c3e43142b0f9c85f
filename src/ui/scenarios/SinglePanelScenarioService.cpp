#include "ui/scenarios/SinglePanelScenarioService.hpp"

#include "engine/reflection/Reflection.hpp"
#include "engine/tasks/Together.hpp"
#include "engine/ui/Clicks.hpp"
#include "logging/Log.hpp"
#include "ui/components/CloseButtonProviderMonoComponent.hpp"

namespace Ui {

using namespace engine;
using Global::PanelName;

namespace {

// Undoes something on every way out.
class AtEnd {
public:
    explicit AtEnd(std::function<void()> undo) : _undo(std::move(undo)) {}
    AtEnd(const AtEnd&) = delete;
    AtEnd& operator=(const AtEnd&) = delete;
    ~AtEnd() { _undo(); }

private:
    std::function<void()> _undo;
};

}

Task<> SinglePanelScenarioService::OpenPanel(PanelName panelName) {
    if (IPanelTapGuard* guard = _tapGuard.Find(); guard && !guard->LetsPanelsOpen())
        return {};
    return ApplyPanelScenario(panelName);
}

Task<> SinglePanelScenarioService::ApplyPanelScenario(PanelName panelName) {
    Log::Gameplay::Debug("Start scenario for {}", NameOf(panelName));
    if (_mainScenarioInProgress) {
        co_await OpenSubPanel(panelName);
        co_return;
    }
    _mainScenarioInProgress = true;
    SetOpenedPanelsInput(false);
    const AtEnd restore([this] {
        SetOpenedPanelsInput(true);
        _mainScenarioInProgress = false;
    });
    const Task<> scenario = PlayPanelScenario(panelName);
    co_await scenario.Under(_cts.Token());
    Log::Gameplay::Debug("End scenario for {}", NameOf(panelName));
}

Task<> SinglePanelScenarioService::OpenSubPanel(PanelName panelName) {
    Log::Gameplay::Debug("Start Sub scenario for {}", NameOf(panelName));
    const auto opened = _panelService->GetOpenedPanels();
    const Ref<PanelBase> last = opened.empty() ? Ref<PanelBase>() : opened.back();
    if (last)
        SetPanelInput(*last, false);
    const AtEnd restore([this, last] {
        if (last)
            SetPanelInput(*last, true);
    });
    co_await PlayPanelScenario(panelName);
    Log::Gameplay::Debug("End Sub scenario for {}", NameOf(panelName));
}

Task<> SinglePanelScenarioService::PlayPanelScenario(PanelName panelName) {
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
    if (_gameSimulatorService->IsSimulation())
        co_return;
    const auto provider = panel->ResolveMonoComponent<CloseButtonProviderMonoComponent>();
    if (const auto custom = presenter.As<ICustomScenario>())
        co_await custom->Play(token);
    else // a panel without close buttons waits until somebody closes it
        co_await WaitForClick(provider ? provider->CloseButtons() : std::vector<Ref<Button>>(), token);
}

void SinglePanelScenarioService::SetOpenedPanelsInput(bool isOn) {
    for (const auto& panel : _panelService->GetOpenedPanels())
        SetPanelInput(*panel, isOn);
}

void SinglePanelScenarioService::SetPanelInput(PanelBase& panel, bool isOn) {
    if (panel.PanelName() == PanelName::ReconnectionPanel)
        return; // what the windows wait for may only come when the player has tapped there
    IPanelPresenterLogic& presenter = _panelService->GetPanelPresenter(panel.PanelName());
    if (presenter.GetPanel() == &panel)
        presenter.SetInput(isOn);
}

}
