/*
 * Declares the component that holds one scene object for each layer and hands it out by the
 * layer's enum value.
 */
#pragma once

#include "engine/scene/Component.hpp"
#include "engine/scene/SceneObject.hpp"
#include "ui/panels/PanelData.hpp"

namespace Ui {

// Names the layers of the UI root.
class PanelLocationsMonoComponent final : public engine::Component {
public:
    engine::SceneObject& RootFor(Global::PanelLocation panelLocation) const;

private:
    // RootFor dereferences these, so they must be set before it is called.
    engine::Ref<engine::SceneObject> _default, _content, _popUp, _technical, _effects;
    BOOST_DESCRIBE_CLASS(PanelLocationsMonoComponent, (), (), (),
                         (_default, _content, _popUp, _technical, _effects))
};

}
