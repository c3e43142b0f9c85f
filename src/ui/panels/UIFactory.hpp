#pragma once

#include "boot/camera/ICameraService.hpp"
#include "engine/config/Config.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/templates/Templates.hpp"
#include "presentation/canvas/IEffectsCanvas.hpp"
#include "presentation/texts/IDisappearingTextService.hpp"
#include "ui/covers/ILoadingScreen.hpp"
#include "ui/covers/LoadingScreen.hpp"
#include "ui/panels/IPanelStorage.hpp"
#include "ui/panels/IUIFactory.hpp"
#include "ui/panels/PanelLocationsMonoComponent.hpp"

namespace Ui {

// The templates that the whole UI grows from.
struct UIFactoryConfiguration {
    static constexpr const char* FileName = "ui/UIFactoryConfiguration";

    engine::TemplateHandle UiRoot, LoadingScreen, LoadingText;
    // The three kinds of texts that rise and fade.
    engine::TemplateHandle MessageSender, MessageWithTitleSender, WhiteInfoMessageSender;
};
BOOST_DESCRIBE_STRUCT(UIFactoryConfiguration, (),
                      (UiRoot, LoadingScreen, LoadingText, MessageSender, MessageWithTitleSender,
                       WhiteInfoMessageSender))

class UIFactory final : public engine::Object, public IUIFactory, public Presentation::IEffectsCanvas {
public:
    engine::Task<engine::Ref<PanelBase>> CreatePanel(Global::PanelName panelName) override;
    engine::SceneObject& UIRoot() const override { return _panelLocations->Holder(); }
    engine::Task<> Initialize(engine::CancellationToken token) override;
    void ClosePanel(PanelBase& panel) override;
    bool AnyPanelOpenedIn(Global::PanelLocation panelLocation) const override;
    engine::SceneObject& GetRootFor(Global::PanelLocation panelLocation) const override {
        return _panelLocations->RootFor(panelLocation);
    }
    engine::Text& SpawnLoadingScreenText(engine::SceneObject& root) override;

private:
    void CreateMessageSenders();

    engine::Config<UIFactoryConfiguration> _uiFactoryConfiguration;
    engine::Inject<engine::World> _world;
    engine::Inject<Boot::ICameraService> _cameraService;
    engine::Inject<Presentation::IDisappearingTextService> _disappearingTextService;
    engine::Inject<ILoadingScreen> _loadingScreen;
    engine::Inject<IPanelStorage> _panelStorage;
    engine::Ref<PanelLocationsMonoComponent> _panelLocations;
};

}
