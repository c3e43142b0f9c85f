#pragma once

#include "engine/base/Event.hpp"
#include "engine/base/Ref.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "engine/templates/Templates.hpp"
#include "ui/MenuPanelButtonType.hpp"

#include <vector>

namespace Foundation {
class Actor;
}

namespace engine {
class SceneObject;
class Scope;
}

namespace Ui {

// Collects the buttons of the menu; features bring their own.
class IMenuPanelService {
public:
    virtual ~IMenuPanelService() = default;
    virtual engine::Task<> Warmup(engine::CancellationToken cts) = 0;
    virtual engine::Ref<Foundation::Actor> Spawn(MenuPanelButtonType type, engine::SceneObject& root) = 0;
    // The container gives the button its services. It is there until the value goes; a kind can be added
    // once. A feature's own kind says in its template what a tap opens, such as by a
    // SinglePanelScenarioMonoComponent:
    //     _button = _menu->Add(OwnName<MenuPanelButtonType>("Gifts"),
    //                          TemplateHandle("gifts/MenuButton"), *_scope);
    [[nodiscard]] virtual engine::Subscription Add(MenuPanelButtonType menuPanelButtonType,
                                                   engine::TemplateHandle buttonTemplate,
                                                   engine::Scope& container) = 0;
    virtual std::vector<MenuPanelButtonType> GetAvailableButtons() const = 0;
};

}
