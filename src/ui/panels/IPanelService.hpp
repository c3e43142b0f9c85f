#pragma once

#include "engine/base/Event.hpp"
#include "ui/panels/IPanelPresenterLogic.hpp"
#include "ui/panels/PanelData.hpp"

#include <vector>

namespace Ui {

// Opens and closes everything that comes over the screen as a unit.
class IPanelService {
public:
    virtual ~IPanelService() = default;
    // After the panel was listed, before its presenter fills it.
    virtual engine::Event<Global::PanelName>& PanelOpened() = 0;
    virtual engine::Event<Global::PanelName>& PanelClosed() = 0;

    // Ends when the panel is filled; its showing may still run. A panel that is open already is closed first.
    template <class Presenter>
    engine::Task<engine::Share<Presenter>> OpenPanelWithPresenter(Global::PanelName panelName) {
        return OpenAs<Presenter>(panelName, Opening::Shown);
    }
    // The caller shows it by its presenter.
    template <class Presenter>
    engine::Task<engine::Share<Presenter>> OpenPanelWithPresenterHidden(Global::PanelName panelName) {
        return OpenAs<Presenter>(panelName, Opening::Hidden);
    }

    // Nothing happens for a panel that isn't open.
    virtual engine::Task<> HidePanelWithAnimation(Global::PanelName panelName) = 0;
    virtual engine::Task<> HidePanelForce(Global::PanelName panelName) = 0;
    template <class Panel>
    engine::Task<> HidePanelWithAnimation() {
        return CloseWithAnimation(GetOpenedPanel<Panel>());
    }
    template <class Panel>
    engine::Task<> HidePanelForce() {
        return CloseAtOnce(GetOpenedPanel<Panel>());
    }

    // For a panel that was not made by this service.
    virtual void AddOpenedPanel(PanelBase& panel) = 0;
    // In the order of their opening.
    virtual std::vector<engine::Ref<PanelBase>> GetOpenedPanels() const = 0;
    // The first of this class, or none.
    template <class Panel>
    engine::Ref<Panel> GetOpenedPanel() const {
        for (const auto& panel : GetOpenedPanels())
            if (auto* found = dynamic_cast<Panel*>(panel.Get()))
                return found;
        return {};
    }
    virtual engine::Ref<PanelBase> GetPanel(Global::PanelName panelName) = 0;
    bool IsOpen(Global::PanelName panelName) { return bool(GetPanel(panelName)); }
    virtual bool AnyPanelOpenedIn(Global::PanelLocation panelLocation) const = 0;

    virtual IPanelPresenterLogic& GetPanelPresenter(Global::PanelName panelName) = 0;
    template <class Presenter>
    Presenter& GetPanelPresenter(Global::PanelName panelName) {
        return dynamic_cast<Presenter&>(GetPanelPresenter(panelName));
    }

protected:
    enum class Opening { Shown, Hidden };
    virtual engine::Task<engine::Share<IPanelPresenterLogic>> Open(Global::PanelName panelName,
                                                                   Opening opening) = 0;
    virtual engine::Task<> CloseWithAnimation(engine::Ref<PanelBase> panel) = 0;
    virtual engine::Task<> CloseAtOnce(engine::Ref<PanelBase> panel) = 0;

private:
    template <class Presenter>
    engine::Task<engine::Share<Presenter>> OpenAs(Global::PanelName panelName, Opening opening) {
        GetPanelPresenter<Presenter>(panelName); // another class fails before anything is made
        const engine::Share<IPanelPresenterLogic> presenter = co_await Open(panelName, opening);
        co_return presenter.As<Presenter>();
    }
};

}
