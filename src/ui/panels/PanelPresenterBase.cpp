/*
 * Forwards the showing, hiding and input of a panel to the PanelAnimationsMonoComponent that the
 * panel resolves, so that the presenter template needn't know that component.
 */
#include "ui/panels/PanelPresenterBase.hpp"

#include "ui/panels/PanelAnimationsMonoComponent.hpp"
#include "ui/panels/PanelPresenterBase.hpp"

namespace Ui {

using namespace engine;

namespace {

// The result is dereferenced at once: a panel driven by a presenter must have this component.
PanelAnimationsMonoComponent& AnimationsOf(PanelBase& panel) {
    return *panel.ResolveMonoComponent<PanelAnimationsMonoComponent>();
}

}

Task<> PanelPresenterBase::Show(PanelBase& panel) { return AnimationsOf(panel).Show(); }
// Unlike Leave, this hiding isn't final, and the panel can be shown again.
Task<> PanelPresenterBase::Hide(PanelBase& panel) { return AnimationsOf(panel).Hide(); }
void PanelPresenterBase::ForceShow(PanelBase& panel) { AnimationsOf(panel).ForceShow(); }
void PanelPresenterBase::ForceHide(PanelBase& panel) { AnimationsOf(panel).ForceHide(); }
void PanelPresenterBase::SetInput(PanelBase& panel, bool isOn) { AnimationsOf(panel).SetInputState(isOn); }

}
