/*
 * Opens and closes panels in awaited steps, while one presenter per name serves one panel object
 * after another. Opening frees the presenter, makes the object hidden, binds, lists and fills it,
 * and then starts its showing. Closing goes through CloseAtOnce, after the leaving animation where
 * that is wanted, and ends in DestroyPanel. Other openings and closings can run during a wait, so
 * the steps look again at the presenter, the panel reference and _closings, by which several
 * callers share one closing.
 */
#include "ui/panels/PanelService.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/drawing/ReadPictures.hpp"
#include "engine/tasks/Together.hpp"
#include "logging/Log.hpp"
#include "ui/panels/PanelAnimationsMonoComponent.hpp"

#include <algorithm>

namespace Ui {

using namespace engine;
using Global::PanelName;

namespace {

constexpr double patienceForPictures = 0.5; // seconds

}

Task<Share<IPanelPresenterLogic>> PanelService::Open(PanelName panelName, Opening opening) {
    // The share keeps the presenter alive if its registration ends during the waits below.
    const Share<IPanelPresenterLogic> presenter(&GetPanelPresenter(panelName));
    if (GetPanel(panelName))
        Log::Gameplay::Error("You are opening panel that already exist: {}", NameOf(panelName));
    co_await CloseEarlier(panelName);
    const Ref<PanelBase> panel = co_await _uiFactory->CreatePanel(panelName);
    panel->ResolveMonoComponent<PanelAnimationsMonoComponent>()->ForceHide();
    co_await CloseEarlier(panelName); // somebody else may have opened one while this one was loaded
    co_await Fill(panelName, presenter, panel);
    if (panel) // whose way in would stutter otherwise
        co_await ReadPictures(PicturesOf(panel->Holder()), patienceForPictures);
    // The panel may have been closed, or the presenter bound to another one, during the waits. The
    // showing is started but not awaited, so Open ends while it still runs.
    if (opening == Opening::Shown && panel && presenter->GetPanel() == panel)
        presenter->Show();
    co_return presenter;
}

Task<> PanelService::Fill(PanelName panelName, Share<IPanelPresenterLogic> presenter, Ref<PanelBase> panel) {
    try {
        // Bound before it is listed, so whoever hears PanelOpened already finds the panel through
        // GetPanel.
        presenter->Construct(panel);
        AddOpenedPanel(*panel);
        co_await presenter->Initialize();
    } catch (const Cancelled&) {
        // A handler can't contain co_await, so the closing is just started here.
        CloseAtOnce(panel);
        throw;
    } catch (...) {
        CloseAtOnce(panel);
        throw std::runtime_error(NameOf(panelName) + " did not open: " + ErrorText(std::current_exception()));
    }
}

Task<> PanelService::CloseEarlier(PanelName panelName) {
    while (true) {
        const auto closing = std::ranges::find(_closings, panelName, &Closing::Name);
        // Waits on a copy of the task, because DestroyPanel erases the entry before it completes
        // it. The loop then searches anew, as the iterator is no longer valid.
        if (closing != _closings.end())
            co_await Task<>(closing->Task);
        else if (const Ref<PanelBase> panel = BoundPanel(panelName); panel && !panel->Holder().IsDoomed())
            co_await CloseAtOnce(panel);
        else
            co_return;
    }
}

Task<> PanelService::CloseWithAnimation(Ref<PanelBase> panel) {
    if (!panel)
        co_return;
    // Leave and not Hide: from here on GetPanel reports none, and a Show can't bring the panel
    // back.
    co_await Ended(panel->ResolveMonoComponent<PanelAnimationsMonoComponent>()->Leave());
    co_await CloseAtOnce(panel); // also when the animation was cut short
}

Task<> PanelService::CloseAtOnce(Ref<PanelBase> panel) {
    if (!panel || panel->Holder().IsDoomed())
        return {};
    const auto earlier = std::ranges::find(_closings, panel, &Closing::Panel);
    if (earlier != _closings.end())
        return earlier->Task;
    const PanelName panelName = panel->PanelName();
    const CompletionSource<> closed;
    // Listed before DestroyPanel runs, so that a close request made from within OnClosed gets this
    // task instead of destroying the panel twice.
    _closings.push_back({panelName, panel, closed.Wait()});
    return DestroyPanel(panel, panelName, closed);
}

Task<> PanelService::DestroyPanel(Ref<PanelBase> panel, PanelName panelName, CompletionSource<> closed) {
    const Share<IPanelPresenterLogic> presenter(&GetPanelPresenter(panelName));
    try {
        // A presenter that is bound to another panel object must keep it.
        if (presenter->GetPanel() == panel)
            co_await presenter->OnClosed();
    } catch (const std::exception& error) {
        // The player must get rid of the panel all the same.
        if (!dynamic_cast<const Cancelled*>(&error))
            Log::Gameplay::Error("{} closes although its last step failed: {}", NameOf(panelName),
                                 error.what());
        // OnClosed may have failed before it unbound the panel.
        presenter->Construct(nullptr);
    }
    if (panel)
        _uiFactory->ClosePanel(*panel);
    std::erase(_openedPanels, panel);
    // Must be gone before Complete, or CloseEarlier would wake up and find the same entry again.
    std::erase_if(_closings,
                  [&](const Closing& closing) { return closing.Panel.Watched() == panel.Watched(); });
    _panelClosed.Raise(panelName);
    closed.Complete(); // last, since whoever waits may open the next one at once
}

Ref<PanelBase> PanelService::GetPanel(PanelName panelName) {
    const Ref<PanelBase> panel = BoundPanel(panelName);
    const auto animations = panel ? panel->ResolveMonoComponent<PanelAnimationsMonoComponent>() : nullptr;
    // BoundPanel still returns a leaving panel, which is why CloseEarlier asks that one.
    return animations && animations->IsLeaving() ? nullptr : panel;
}

void PanelService::AddOpenedPanel(PanelBase& panel) {
    _openedPanels.emplace_back(panel);
    _panelOpened.Raise(panel.PanelName());
}

std::vector<Ref<PanelBase>> PanelService::GetOpenedPanels() const {
    // A copy, so a caller can close panels while it walks through the list, as CloseWindows does.
    std::vector<Ref<PanelBase>> panels = _openedPanels;
    std::erase(panels, nullptr);
    return panels;
}

}
