#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/tasks/Task.hpp"
#include "ui/panels/PanelBase.hpp"
#include "ui/panels/PanelData.hpp"

namespace Ui {

// Builds what all panels live in, and makes and destroys their objects.
class IUIFactory {
public:
    virtual ~IUIFactory() = default;
    virtual engine::Task<engine::Ref<PanelBase>> CreatePanel(Global::PanelName panelName) = 0;
    virtual engine::SceneObject& UIRoot() const = 0;
    virtual engine::Task<> Initialize(engine::CancellationToken token) = 0;
    virtual void ClosePanel(PanelBase& panel) = 0;
    virtual bool AnyPanelOpenedIn(Global::PanelLocation panelLocation) const = 0;
    virtual engine::SceneObject& GetRootFor(Global::PanelLocation panelLocation) const = 0;
    // A line that tells the steps of the start.
    virtual engine::Text& SpawnLoadingScreenText(engine::SceneObject& root) = 0;
};

}
