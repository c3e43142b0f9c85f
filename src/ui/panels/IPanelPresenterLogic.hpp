#pragma once

#include "engine/tasks/Task.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Ui {

// What the panel service drives of a presenter.
class IPanelPresenterLogic {
public:
    virtual ~IPanelPresenterLogic() = default;
    virtual engine::Task<> Initialize() = 0;
    virtual engine::Task<> OnClosed() = 0;
    virtual engine::Task<> Show() = 0;
    virtual engine::Task<> Hide() = 0;
    virtual void ForceHide() = 0;
    virtual void ForceShow() = 0;
    virtual void SetInput(bool isOn) = 0;
    // Binds the panel, or none. A panel of another class raises std::bad_cast.
    virtual void Construct(engine::Ref<PanelBase> panelBase) = 0;
    virtual engine::Ref<PanelBase> GetPanel() const = 0;
};

}
