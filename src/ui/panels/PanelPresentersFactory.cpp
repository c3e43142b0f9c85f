/*
 * Holds the table from panel names to the functions that make their presenters, and makes
 * presenters from it. Features fill the table through PanelPresenterTypes::Add before Create looks
 * a name up.
 */
#include "ui/panels/PanelPresentersFactory.hpp"

#include "engine/reflection/Reflection.hpp"
#include "logging/Log.hpp"
#include "ui/panels/IPanelPresenterLogic.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"
#include "ui/panels/SilentPresenter.hpp"

#include <map>

namespace Ui {

using namespace engine;

namespace {

// Made at its first use, so Add works however early it is called.
std::map<Global::PanelName, PanelPresenterTypes::Maker>& Makers() {
    static std::map<Global::PanelName, PanelPresenterTypes::Maker> makers;
    return makers;
}

}

// A second maker for the same name replaces the first.
void PanelPresenterTypes::Add(Global::PanelName panelName, Maker maker) { Makers()[panelName] = maker; }

PanelPresenterTypes::Maker PanelPresenterTypes::Find(Global::PanelName panelName) {
    const auto place = Makers().find(panelName);
    return place == Makers().end() ? nullptr : place->second;
}

Share<IPanelPresenterLogic> PanelPresentersFactory::Create(Global::PanelName panelName, Scope& scope) {
    if (const auto make = PanelPresenterTypes::Find(panelName))
        return make(scope);
    Log::Gameplay::Warn("Panel presenter not found for {}", NameOf(panelName));
    // A panel without a maker still gets a presenter, so callers needn't check for null.
    return scope.Create<NullPresenter>();
}

}
