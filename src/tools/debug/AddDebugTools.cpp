#include "tools/debug/AddDebugTools.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "tools/debug/DebugKeys.hpp"
#include "tools/debug/DebugPanelPresenter.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Tools {

using namespace engine;

void InstallDebugTools(Scope& scope) {
    auto& world = scope.Get<World>();
    world.Create("DebugKeys", world.Root(), &scope).AddComponent<DebugKeys>();
}

void AddDebugTools() {
    ComponentTypes::Add<DebugButton, DebugInputView, DebugSectionView>();
    Ui::PanelPresenterTypes::Add<DebugPanelPresenter>(Global::PanelName::DebugPanel);
}

}
