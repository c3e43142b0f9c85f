/*
 * Passes shield updates, plain or forced, on to the view on the bar, and drops them when the bar
 * is not there.
 */
#pragma once

#include "ui/hud/CommonPanel.hpp"
#include "ui/hud/IShieldsView.hpp"
#include "ui/panels/SilentPresenter.hpp"

namespace Ui {

class CommonPanelPresenter final : public SilentPresenter<CommonPanel> {
public:
    void UpdateShieldsView() {
        if (IShieldsView* view = FindShieldsView())
            view->UpdateShields();
    }
    void ForceUpdateShieldsView() {
        if (IShieldsView* view = FindShieldsView())
            view->ForceUpdateShields();
    }

private:
    // None while the bar is not on the screen.
    IShieldsView* FindShieldsView() const {
        // Looked up anew on each call, so no pointer is kept after the bar has closed.
        return Panel() ? Panel()->ShieldsView->ResolveMonoComponent<IShieldsView>().Get() : nullptr;
    }
};

}
