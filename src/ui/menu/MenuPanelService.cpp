#include "ui/menu/MenuPanelService.hpp"

#include "foundation/scene/Actor.hpp"

#include <algorithm>

namespace Ui {

using namespace engine;
using enum MenuPanelButtonType;

namespace {

// From the top of the menu to its bottom. A feature's own kinds follow.
constexpr MenuPanelButtonType scenariosOrder[]{
    Shop, DailyRewardsCalendar, Collectable, BotsNews, Build, Map, Statistic, Settings};

}

Task<> MenuPanelService::Warmup(CancellationToken) {
    for (const auto& [type, button] : _buttonsConfig->Buttons)
        _ownButtons += Add(type, button, *_container);
    return {};
}

Ref<Foundation::Actor> MenuPanelService::Spawn(MenuPanelButtonType type, SceneObject& root) {
    const MenuButtonSetup& setup = *_menuButtonSetups.Find(type);
    return setup.Template.Instantiate<Foundation::Actor>(root, setup.Container.Get());
}

Subscription MenuPanelService::Add(MenuPanelButtonType menuPanelButtonType, TemplateHandle buttonTemplate,
                                   Scope& container) {
    if (_menuButtonSetups.Contains(menuPanelButtonType))
        throw std::invalid_argument("the menu has this button already: " + NameOf(menuPanelButtonType));
    return _menuButtonSetups.Add(menuPanelButtonType, {std::move(buttonTemplate), container});
}

std::vector<MenuPanelButtonType> MenuPanelService::GetAvailableButtons() const {
    std::vector<MenuPanelButtonType> available;
    std::ranges::copy_if(scenariosOrder, std::back_inserter(available),
                         [this](MenuPanelButtonType type) { return _menuButtonSetups.Contains(type); });
    for (const auto& [type, setup] : _menuButtonSetups.All())
        if (std::ranges::find(scenariosOrder, type) == std::end(scenariosOrder))
            available.push_back(type);
    return available;
}

}
