/*
 * Declares the state behind the opening and closing of panels: those listed as open, those being
 * destroyed, and the events that tell of both. A panel is looked up by name through its presenter
 * and not in _openedPanels, which serves the lists. Hiding by name finds the bound panel and hands
 * it to the same closing steps that the interface's templates use.
 */
#pragma once

#include "engine/tasks/CompletionSource.hpp"
#include "ui/panels/IPanelPresentersService.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/IUIFactory.hpp"

namespace Ui {

class PanelService final : public engine::Object, public IPanelService {
public:
    engine::Event<Global::PanelName>& PanelOpened() override { return _panelOpened; }
    engine::Event<Global::PanelName>& PanelClosed() override { return _panelClosed; }

    using IPanelService::GetPanelPresenter;
    using IPanelService::HidePanelForce;
    using IPanelService::HidePanelWithAnimation;
    // BoundPanel also finds a panel that is leaving already, so a second caller waits for the same
    // end instead of returning at once.
    engine::Task<> HidePanelWithAnimation(Global::PanelName panelName) override {
        return CloseWithAnimation(BoundPanel(panelName));
    }
    // Doesn't wait for a leaving animation that is still running.
    engine::Task<> HidePanelForce(Global::PanelName panelName) override {
        return CloseAtOnce(BoundPanel(panelName));
    }

    void AddOpenedPanel(PanelBase& panel) override;
    std::vector<engine::Ref<PanelBase>> GetOpenedPanels() const override;
    // None while it is on its way out.
    engine::Ref<PanelBase> GetPanel(Global::PanelName panelName) override;
    bool AnyPanelOpenedIn(Global::PanelLocation panelLocation) const override {
        return _uiFactory->AnyPanelOpenedIn(panelLocation);
    }
    IPanelPresenterLogic& GetPanelPresenter(Global::PanelName panelName) override {
        return _panelPresentersService->GetLogic(panelName);
    }

private:
    // One panel object on its way off the screen. All who close it wait for the same end.
    struct Closing {
        // Lets CloseEarlier find the entry without asking the panel.
        Global::PanelName Name;
        engine::Ref<PanelBase> Panel;
        engine::Task<> Task;
    };

    engine::Ref<PanelBase> BoundPanel(Global::PanelName panelName) {
        return GetPanelPresenter(panelName).GetPanel();
    }
    engine::Task<engine::Share<IPanelPresenterLogic>> Open(Global::PanelName panelName,
                                                           Opening opening) override;
    engine::Task<> CloseWithAnimation(engine::Ref<PanelBase> panel) override;
    engine::Task<> CloseAtOnce(engine::Ref<PanelBase> panel) override;
    // Until the presenter is free for a new panel.
    engine::Task<> CloseEarlier(Global::PanelName panelName);
    // Half a panel would stay for ever, unseen: it is closed when its presenter fails.
    engine::Task<> Fill(Global::PanelName panelName, engine::Share<IPanelPresenterLogic> presenter,
                        engine::Ref<PanelBase> panel);
    // Takes the name along because it is still needed for PanelClosed when the panel object is
    // gone.
    engine::Task<> DestroyPanel(engine::Ref<PanelBase> panel, Global::PanelName panelName,
                                engine::CompletionSource<> closed);

    engine::Inject<IUIFactory> _uiFactory;
    engine::Inject<IPanelPresentersService> _panelPresentersService;
    // A panel that was destroyed elsewhere can leave an empty reference here, which
    // GetOpenedPanels drops from its copy.
    std::vector<engine::Ref<PanelBase>> _openedPanels;
    // An entry lasts from CloseAtOnce until DestroyPanel has destroyed the object; a leaving
    // animation before that isn't listed.
    std::vector<Closing> _closings;
    engine::Event<Global::PanelName> _panelOpened, _panelClosed;
};

}
