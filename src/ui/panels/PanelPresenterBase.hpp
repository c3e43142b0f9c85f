#pragma once

#include "engine/base/Object.hpp"
#include "engine/tasks/Task.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Ui {

// What all presenters share without knowing their panel's class.
class PanelPresenterBase : public engine::Object {
protected:
    static engine::Task<> Show(PanelBase& panel);
    static engine::Task<> Hide(PanelBase& panel);
    static void ForceShow(PanelBase& panel);
    static void ForceHide(PanelBase& panel);
    static void SetInput(PanelBase& panel, bool isOn);
};

}
