#pragma once

#include "ui/components/CloseButtonProviderMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Ui {

// Keeps a panel open while something must not be interrupted, such as a purchase.
struct PanelExtensions {
    static void EnableCloseButtons(PanelBase& panel) { SetCloseButtons(panel, true); }
    static void DisableCloseButtons(PanelBase& panel) { SetCloseButtons(panel, false); }
    static void SetCloseButtons(PanelBase& panel, bool isInteractable) {
        if (const auto provider = panel.ResolveMonoComponent<CloseButtonProviderMonoComponent>())
            provider->SetInteractable(isInteractable);
    }
};

}
