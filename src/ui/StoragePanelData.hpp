#pragma once

#include "ui/PanelData.hpp"

namespace engine {
class Scope;
}

namespace Ui {

// A registered panel.
struct StoragePanelData {
    Ui::PanelData PanelData;
    // Creates the panel's objects, with the services of the feature that registered it.
    engine::Scope* Container = nullptr;
};

}
