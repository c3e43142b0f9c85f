#pragma once

#include "engine/templates/Templates.hpp"
#include "ui/MenuPanelButtonType.hpp"

#include <map>

namespace Ui {

// The menu's own buttons. What isn't listed here stays out of the menu until its feature brings it.
struct MenuPanelButtonsConfig {
    static constexpr const char* FileName = "ui/MenuPanelButtonsConfig";

    std::map<MenuPanelButtonType, engine::TemplateHandle> Buttons;
};
BOOST_DESCRIBE_STRUCT(MenuPanelButtonsConfig, (), (Buttons))

}
