#include "features/collections/event/CollectableWarmupEntity.hpp"

#include "engine/scene/SceneObject.hpp"
#include "engine/tasks/Task.hpp"
#include "ui/panels/PanelName.hpp"

namespace Features::Collections {

using namespace engine;
using Global::PanelName;

Task<bool> CollectableWarmupEntity::WarmupUI(CancellationToken) {
    co_await _run->AddPanel(PanelName::CollectablePanel, "templates/collections/CollectablePanel");
    co_await _run->AddPanel(PanelName::CollectableCompleteSetPanel,
                            "templates/collections/CollectableCompleteSetPanel");
    co_await _run->AddPanel(PanelName::CollectableCompleteBookPanel,
                            "templates/collections/CollectableCompleteBookPanel");
    co_return true;
}

}
