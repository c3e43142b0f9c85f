#pragma once

#include "engine/reflection/Reflection.hpp"
#include "engine/scopes/Scope.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "ui/panels/IPanelPresenterLogic.hpp"
#include "ui/panels/PanelBase.hpp"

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
    // The panel gets its class's name.
    template <class Presenter>
    static void Add() {
        using Panel = Presenter::PanelType;
        engine::AddValue(engine::TypeOf<Global::PanelName>(),
                         {engine::TypeName<Panel>(), std::int64_t(NameOfPanel<Panel>)});
        Add<Presenter>(NameOfPanel<Panel>);
    }
    // None for a panel that nobody added.
    static Maker Find(Global::PanelName panelName);

private:
    static void Add(Global::PanelName panelName, Maker maker);
};

}
