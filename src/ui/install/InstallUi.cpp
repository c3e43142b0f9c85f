/*
 * Connects the user interface to the rest of the program in two steps. InstallUi binds services
 * inside one scope to the interfaces they are asked for by. AddUiPanels takes no scope and fills
 * shared registries, with component types for templates and with presenters by panel name.
 */
#include "ui/install/InstallUi.hpp"

#include "boot/assets/AddressableLoadService.hpp"
#include "boot/assets/ContentAssets.hpp"
#include "boot/camera/CameraService.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "presentation/canvas/IEffectsCanvas.hpp"
#include "ui/components/AddUiComponents.hpp"
#include "ui/components/Haste.hpp"
#include "ui/loading/GameLoadingPanelPresenter.hpp"
#include "ui/loading/InputLockPanel.hpp"
#include "ui/loading/LoadingScreenService.hpp"
#include "ui/panels/AnimationComponentForPanelAnimations.hpp"
#include "ui/panels/DefaultPanel.hpp"
#include "ui/panels/IPanelPresentersFactory.hpp"
#include "ui/panels/IPanelPresentersService.hpp"
#include "ui/panels/IPanelStorage.hpp"
#include "ui/panels/OpenPanelPumpAnimations.hpp"
#include "ui/panels/PanelAnimationsMonoComponent.hpp"
#include "ui/panels/PanelLocationsMonoComponent.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"
#include "ui/panels/PanelPresentersFactory.hpp"
#include "ui/panels/PanelPresentersService.hpp"
#include "ui/panels/PanelService.hpp"
#include "ui/panels/PanelStorage.hpp"
#include "ui/panels/UIFactory.hpp"
#include "ui/reconnection/ReconnectionCircle.hpp"
#include "ui/reconnection/ReconnectionCirclePanel.hpp"
#include "ui/reconnection/ReconnectionPanelPresenter.hpp"
#include "ui/reconnection/ReconnectionService.hpp"
#include "ui/scenarios/SinglePanelScenarioMonoComponent.hpp"
#include "ui/scenarios/SinglePanelScenarioService.hpp"

namespace Ui {

using Global::PanelName;

// In each line the class comes first, and the interfaces that it answers to follow.
void InstallUi(engine::Scope& scope) {
    scope.Bind<Boot::ContentAssets, Boot::IAssetSource>();
    scope.Bind<Boot::AddressableLoadService, Boot::IAddressableLoadService>();
    scope.Bind<Boot::CameraService, Boot::ICameraService>();
    scope.Bind<PanelPresentersFactory, IPanelPresentersFactory>();
    scope.Bind<PanelPresentersService, IPanelPresentersService>();
    scope.Bind<PanelStorage, IPanelStorage>();
    // One class answers to two interfaces, so code that needs only the effects canvas does not
    // have to know the factory.
    scope.Bind<UIFactory, IUIFactory, Presentation::IEffectsCanvas>();
    scope.Bind<PanelService, IPanelService>();
    // The LoadingScreen component is a different thing: it is registered as a type in AddUiPanels,
    // and ILoadingScreen::Init is the way to hand it to this service.
    scope.Bind<LoadingScreenService, ILoadingScreen>();
    // Bound without an interface, so it is asked for by its own type.
    scope.Bind<Haste>();
    scope.Bind<SinglePanelScenarioService, ISinglePanelScenarioService>();
    // This service and the next are bound to interfaces of BackEnd, which can use them without
    // naming a class of Ui.
    scope.Bind<ReconnectionService, BackEnd::IReconnectionService>();
    scope.Bind<ReconnectionCircle, BackEnd::IReconnectionCircle>();
}

void AddUiPanels() {
    AddUiComponents();
    engine::ComponentTypes::Add<AnimationComponentForPanelAnimations, CanvasFadeAnimations, DefaultPanel,
                                LoadingScreen, OpenPanelPumpAnimations, PanelAnimationsMonoComponent,
                                PanelLocationsMonoComponent, SinglePanelScenarioMonoComponent>();
    // Presenter and panel name go in pairs; a presenter under the wrong name would be found for
    // another panel.
    PanelPresenterTypes::Add<BlackScreenPanelPresenter>(PanelName::BlackScreenPanel);
    PanelPresenterTypes::Add<GameLoadingPanelPresenter>(PanelName::GameLoadingPanel);
    PanelPresenterTypes::Add<InputLockPanelPresenter>(PanelName::InputLockPanel);
    // This is the presenter of the panel; the ReconnectionCircle bound in InstallUi is a service
    // that shares only its name with the panel.
    PanelPresenterTypes::Add<ReconnectionCirclePanelPresenter>(PanelName::ReconnectionCircle);
    PanelPresenterTypes::Add<ReconnectionPanelPresenter>(PanelName::ReconnectionPanel);
}

}
