/*
 * Maps a layer of the screen to the scene object that stands for it under the UI root.
 */
#include "ui/panels/PanelLocationsMonoComponent.hpp"

#include "boot/assets/AddressableLoadContainer.hpp"
#include "ui/panels/PanelLocationsMonoComponent.hpp"

namespace Ui {

using namespace engine;
using Global::PanelLocation;

SceneObject& PanelLocationsMonoComponent::RootFor(PanelLocation panelLocation) const {
    switch (panelLocation) {
    case PanelLocation::Default:
        return *_default;
    case PanelLocation::Content:
        return *_content;
    case PanelLocation::PopUp:
        return *_popUp;
    case PanelLocation::Technical:
        return *_technical;
    case PanelLocation::Effects:
        return *_effects;
    }
    // The switch names all five layers, so this is reached just by a value outside the enum, such
    // as one cast from a number.
    throw std::out_of_range("there is no layer " + NameOf(panelLocation));
}

}
