#include "tools/debug/AddDebugTools.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "tools/debug/DebugKeys.hpp"
#include "tools/debug/DebugLabels.hpp"
#include "tools/debug/DebugPanelPresenter.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Tools {

using namespace engine;

void InstallDebugTools(Scope& scope) {
    auto& world = scope.Get<World>();
    SceneObject& tools = world.Create("DebugTools", world.Root(), &scope);
    tools.AddComponent<DebugKeys>();
    tools.AddComponent<DebugLabels>();
}

void AddDebugTools() {
    ComponentTypes::Add<ChainLabel, DebugButton, DebugInputView, DebugSectionView>();
    Ui::PanelPresenterTypes::Add<DebugPanelPresenter>(Global::PanelName::DebugPanel);
}

}
