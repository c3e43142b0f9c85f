#pragma once

#include "engine/reflection/Describe.hpp"
#include "engine/templates/Templates.hpp"
#include "ui/PanelLocation.hpp"
#include "ui/PanelName.hpp"

namespace Ui {

// How a feature registers one of its panels.
struct PanelData {
    Ui::PanelName PanelName{};
    Ui::PanelLocation PanelLocation{};
    // Loaded at each opening and let go at each closing, instead of kept.
    bool IsLazy = false;
    engine::TemplateHandle AssetReference;
};
BOOST_DESCRIBE_STRUCT(PanelData, (), (PanelName, PanelLocation, IsLazy, AssetReference))

}
