#pragma once

#include "engine/base/Event.hpp"
#include "engine/base/Ref.hpp"
#include "engine/tasks/Task.hpp"
#include "ui/PanelLocation.hpp"
#include "ui/PanelName.hpp"

#include <vector>

namespace Ui {

class IPanelPresenterLogic;
class PanelBase;

// Opens and closes panels.
class IPanelService {
public:
    enum class Opening { Shown, Hidden };

    virtual ~IPanelService() = default;
    virtual engine::Event<PanelName>& PanelOpened() = 0;
    virtual engine::Event<PanelName>& PanelClosed() = 0;
    // The first open panel of this class; none when there is none.
    template <class T>
    engine::Ref<T> GetOpenedPanel() const {
        for (const engine::Ref<PanelBase>& panel : GetOpenedPanels())
            if (T* found = dynamic_cast<T*>(panel.Get()))
                return found;
        return nullptr;
    }
    template <class T>
    engine::Task<> HidePanelWithAnimation() {
        const engine::Ref<T> panel = GetOpenedPanel<T>();
        return panel ? HidePanelWithAnimation(*panel) : engine::Task<>();
    }
    template <class T>
    void HidePanelForce() {
        if (const engine::Ref<T> panel = GetOpenedPanel<T>())
            HidePanelForce(*panel);
    }
    // Shown with its animation when the task ends.
    template <class TPresenter>
    engine::Task<engine::Share<TPresenter>> OpenPanelWithPresenter(PanelName panelName) {
        co_return (co_await OpenPanel(panelName, Opening::Shown)).template As<TPresenter>();
    }
    template <class TPresenter>
    engine::Task<engine::Share<TPresenter>> OpenPanelWithPresenterHidden(PanelName panelName) {
        co_return (co_await OpenPanel(panelName, Opening::Hidden)).template As<TPresenter>();
    }
    // Also while the panel is closed, to give it what it will show.
    template <class T>
    engine::Share<T> GetPanelPresenter(PanelName panelName) {
        return GetPresenter(panelName).template As<T>();
    }
    // In the order of their opening.
    virtual std::vector<engine::Ref<PanelBase>> GetOpenedPanels() const = 0;
    virtual void AddOpenedPanel(PanelBase& panel) = 0;
    virtual engine::Task<> HidePanelForce(PanelName panelName) = 0;
    virtual engine::Task<> HidePanelWithAnimation(PanelName panelName) = 0;
    virtual engine::Ref<PanelBase> GetPanel(PanelName panelName) const = 0;
    virtual bool AnyPanelOpenedIn(PanelLocation panelLocation) const = 0;
    virtual bool IsOpen(PanelName panelName) const = 0;

    virtual engine::Task<engine::Share<IPanelPresenterLogic>> OpenPanel(PanelName panelName,
                                                                        Opening opening) = 0;
    virtual engine::Share<IPanelPresenterLogic> GetPresenter(PanelName panelName) = 0;
    virtual engine::Task<> HidePanelWithAnimation(PanelBase& panel) = 0;
    virtual engine::Task<> HidePanelForce(PanelBase& panel) = 0;
};

}
