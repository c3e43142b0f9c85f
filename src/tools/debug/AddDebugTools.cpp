#include "tools/debug/AddDebugTools.hpp"

#include "boot/start/StartPlan.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "tools/debug/DebugKeys.hpp"
#include "tools/debug/DebugLabels.hpp"
#include "tools/debug/DebugPanelPresenter.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Tools {

using namespace engine;

namespace {

// What runs with the game whatever is on the screen.
class AlwaysOnTools final : public Object {
public:
    void Start() {
        SceneObject& tools = _world->Create("DebugTools", _world->Root(), &*_scope);
        tools.AddComponent<DebugKeys>();
        tools.AddComponent<DebugLabels>();
    }

private:
    Inject<World> _world;
    Inject<Scope> _scope;
};

}

void InstallDebugTools(Scope& scope) {
    scope.Bind<AlwaysOnTools>();
    scope.Get<Boot::StartPlan>().At(Boot::StartMoment::Tables, &AlwaysOnTools::Start);
}

void AddDebugTools() {
    ComponentTypes::Add<ChainLabel, DebugButton, DebugInputView, DebugSectionView>();
    Ui::PanelPresenterTypes::Add<DebugPanelPresenter>(Global::PanelName::DebugPanel);
}

}
