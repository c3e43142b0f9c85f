/*
 * Brings the debug tools into the game in two separate steps. InstallDebugTools binds the services
 * in a scope and plans the start of those that are always on. AddDebugTools needs no scope: it
 * registers the component types and the presenter of the debug panel. The scene object with the
 * keys and views is created only when the start plan reaches its Screen moment.
 */
#include "tools/debug/AddDebugTools.hpp"

#include "boot/start/StartPlan.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "tools/debug/DebugKeys.hpp"
#include "tools/debug/DebugPanelPresenter.hpp"
#include "tools/debug/DebugViews.hpp"
#include "tools/debug/screens/BlackJackConfigViewDebugMonoComponent.hpp"
#include "tools/debug/screens/DebugAchievementNextDay.hpp"
#include "tools/debug/screens/DebugPanelOpenMonoComponent.hpp"
#include "tools/debug/screens/DebugPanelResetProgressBySupportButtonMonoComponent.hpp"
#include "tools/debug/screens/MagicNumberFinishDebug.hpp"
#include "tools/debug/screens/RewardCalendarPanelDebugMonoComponent.hpp"
#include "tools/logsharing/SharedLog.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Tools {

using namespace engine;

namespace {

// What runs with the game whatever is on the screen.
class AlwaysOnTools final : public Object {
public:
    void Start() {
        // The object hangs directly under the root and so belongs to no screen. The expression
        // &*_scope turns the injected handle into a plain pointer.
        SceneObject& tools = _world->Create("DebugTools", _world->Root(), &*_scope);
        tools.AddComponent<DebugKeys>();
        tools.AddComponent<DebugViews>();
        // Only the log depends on this check; the keys and views above are added in any case. The
        // result of Get is dropped, since asking for the log is all that is needed here.
        if (Publisher::GameDebugService::DebugEnabled(*_publisherSdk))
            _scope->Get<SharedLog>(); // which keeps the lines from now on
    }

private:
    Inject<World> _world;
    Inject<Publisher::IPublisherSdk> _publisherSdk;
    Inject<Scope> _scope;
};

}

void InstallDebugTools(Scope& scope) {
    scope.Bind<ProgressReset>();
    scope.Bind<SharedLog>();
    scope.Bind<AlwaysOnTools>();
    // Start reads the injected world and scope, so it is left to the plan and not called during
    // the installation.
    scope.Get<Boot::StartPlan>().At(Boot::StartMoment::Screen, &AlwaysOnTools::Start);
}

void AddDebugTools() {
    ComponentTypes::Add<DebugButton, DebugInputView, DebugSectionView>();
    ComponentTypes::Add<BlackJackConfigViewDebugMonoComponent, DebugAchievementNextDay,
                        DebugPanelOpenMonoComponent, DebugPanelResetProgressBySupportButtonMonoComponent,
                        MagicNumberFinishDebug, RewardCalendarPanelDebugMonoComponent>();
    Ui::PanelPresenterTypes::Add<DebugPanelPresenter>(Global::PanelName::DebugPanel);
}

}
