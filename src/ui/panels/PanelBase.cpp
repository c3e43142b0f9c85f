/*
 * Tells a panel's name by converting the id of its IDMonoComponent.
 */
#include "ui/panels/PanelBase.hpp"

#include "ui/components/IDMonoComponent.hpp"

namespace Ui {

Global::PanelName PanelBase::PanelName() {
    return Global::PanelName(ResolveMonoComponent<IDMonoComponent>()->Id());
}

}
