#pragma once

#include "engine/base/Ref.hpp"
#include "engine/tasks/Task.hpp"

namespace Ui {

class PanelBase;

// What the panel service does with every presenter.
class IPanelPresenterLogic {
public:
    virtual ~IPanelPresenterLogic() = default;
    // Each time, when the panel is there and not yet shown.
    virtual engine::Task<> Initialize() = 0;
    virtual engine::Task<> OnClosed() = 0;
    virtual engine::Task<> Show() = 0;
    virtual engine::Task<> Hide() = 0;
    virtual void ForceHide() = 0;
    virtual void ForceShow() = 0;
    virtual void SetInput(bool state) = 0;
    // None when the panel is gone.
    virtual void Construct(engine::Ref<PanelBase> panelBase) = 0;
    virtual engine::Ref<PanelBase> GetPanel() const = 0;
};

}
