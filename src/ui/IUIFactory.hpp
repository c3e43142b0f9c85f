#pragma once

#include "engine/base/Ref.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "ui/PanelLocation.hpp"
#include "ui/PanelName.hpp"

namespace engine {
class SceneObject;
class Text;
}

namespace Ui {

class PanelBase;

class IUIFactory {
public:
    virtual ~IUIFactory() = default;
    virtual engine::Task<engine::Ref<PanelBase>> CreatePanel(PanelName panelName) = 0;
    virtual engine::SceneObject& UIRoot() const = 0;
    virtual engine::Task<> Initialize(engine::CancellationToken cts) = 0;
    virtual void ClosePanel(PanelBase& panel) = 0;
    virtual bool AnyPanelOpenedIn(PanelLocation panelLocation) const = 0;
    virtual engine::SceneObject& GetRootFor(PanelLocation panelLocation) const = 0;
    // For the names of the start-up steps, which testers see.
    virtual engine::Ref<engine::Text> SpawnLoadingScreenText(engine::SceneObject& root) = 0;
};

}
