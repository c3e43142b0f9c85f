#pragma once

#include "engine/base/Ref.hpp"
#include "ui/PanelName.hpp"

#include <functional>

namespace engine {
class Scope;
}

namespace Ui {

class IPanelPresenterLogic;

// Makes presenters. Each feature says which class presents its panel.
class IPanelPresentersFactory {
public:
    using Make = std::function<engine::Share<IPanelPresenterLogic>(engine::Scope&)>;

    virtual ~IPanelPresentersFactory() = default;
    virtual void Register(PanelName panelName, Make make) = 0;
    virtual engine::Share<IPanelPresenterLogic> Create(PanelName panelName, engine::Scope& container) = 0;
};

}
