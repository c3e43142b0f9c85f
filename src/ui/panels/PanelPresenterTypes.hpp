#pragma once

#include "engine/scopes/Scope.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "ui/panels/IPanelPresenterLogic.hpp"

namespace Ui {

// Which presenter serves which panel. Each feature adds its own before the game starts; templates then know
// the panel's component too.
class PanelPresenterTypes {
public:
    using Maker = engine::Share<IPanelPresenterLogic> (*)(engine::Scope& scope);

    template <class Presenter>
    static void Add(Global::PanelName panelName) {
        engine::ComponentTypes::Add<typename Presenter::PanelType>();
        Add(panelName, [](engine::Scope& scope) -> engine::Share<IPanelPresenterLogic> {
            return scope.Create<Presenter>();
        });
    }
    // None for a panel that nobody added.
    static Maker Find(Global::PanelName panelName);

private:
    static void Add(Global::PanelName panelName, Maker maker);
};

}
