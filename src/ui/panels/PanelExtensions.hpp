#pragma once

#include "ui/components/CloseButtonProviderMonoComponent.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Ui {

struct PanelExtensions {
    // They keep a panel open while something must not be interrupted, such as a purchase.
    static void EnableCloseButtons(PanelBase& panel) { SetCloseButtons(panel, true); }
    static void DisableCloseButtons(PanelBase& panel) { SetCloseButtons(panel, false); }
    static void SetCloseButtons(PanelBase& panel, bool isInteractable) {
        if (const auto provider = panel.ResolveMonoComponent<CloseButtonProviderMonoComponent>())
            provider->SetInteractable(isInteractable);
    }
    // All that the player could close, before a sudden change of the mode.
    static void CloseWindows(IPanelService& panels) {
        for (const engine::Ref<PanelBase>& panel : panels.GetOpenedPanels())
            if (panel && panel->ResolveMonoComponent<CloseButtonProviderMonoComponent>())
                panels.HidePanelForce(panel->PanelName());
    }
};

}
