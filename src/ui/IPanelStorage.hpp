#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "ui/PanelData.hpp"
#include "ui/PanelLocation.hpp"
#include "ui/PanelName.hpp"
#include "ui/StoragePanelData.hpp"

namespace engine {
class Scope;
}

namespace Ui {

class IPanelStorage {
public:
    virtual ~IPanelStorage() = default;
    virtual engine::Task<> WarmUp(engine::CancellationToken cts) = 0;
    virtual engine::Task<> Add(PanelData assetReference, engine::Scope& container,
                               engine::CancellationToken token) = 0;
    virtual void CleanPanel(PanelName panelName) = 0;
    virtual engine::Task<StoragePanelData> Get(PanelName panelName, engine::CancellationToken token) = 0;
    virtual void Remove(PanelName panelName) = 0;
    virtual PanelLocation GetPanelLocation(PanelName panelName) const = 0;
    virtual bool Exist(PanelName panelName) const = 0;
};

}
