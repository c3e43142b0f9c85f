#include "ui/panels/UIFactory.hpp"

#include "boot/assets/AddressableLoadContainer.hpp"
#include "engine/ui/Canvas.hpp"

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
    throw std::out_of_range("there is no layer " + NameOf(panelLocation));
}

Task<> UIFactory::Initialize(CancellationToken token) {
    token.ThrowIfCancelled();
    auto& canvas = _uiFactoryConfiguration->UiRoot.Instantiate<Canvas>(_world->Root());
    canvas.SetCamera(_cameraService->MainCamera());
    _panelLocations = canvas.Get<PanelLocationsMonoComponent>();
    CreateMessageSenders();
    _loadingScreen->Init(_uiFactoryConfiguration->LoadingScreen.Instantiate<LoadingScreen>(
        GetRootFor(PanelLocation::Effects)));
    co_return;
}

void UIFactory::CreateMessageSenders() {
    auto* texts = _disappearingTextService.Find();
    if (!texts)
        return;
    texts->Init(UIRoot(), GetRootFor(PanelLocation::Effects), *_cameraService);
    texts->StandardMessageSenderRegistry(_uiFactoryConfiguration->MessageSender);
    texts->MessageWithTitleSenderRegistry(_uiFactoryConfiguration->MessageWithTitleSender);
    texts->MessageWhiteInfoSenderRegistry(_uiFactoryConfiguration->WhiteInfoMessageSender);
}

Task<Ref<PanelBase>> UIFactory::CreatePanel(Global::PanelName panelName) {
    const StoragePanelData entry = co_await _panelStorage->Get(panelName, {});
    const TemplateHandle panelTemplate =
        Boot::AddressableLoadContainer<TemplateHandle>(entry.PanelData.AssetReference).Get();
    co_return &panelTemplate.Instantiate<PanelBase>(GetRootFor(entry.PanelData.PanelLocation),
                                                    &*entry.Container);
}

void UIFactory::ClosePanel(PanelBase& panel) {
    const Global::PanelName name = panel.PanelName();
    panel.Holder().Destroy();
    _panelStorage->CleanPanel(name);
}

bool UIFactory::AnyPanelOpenedIn(PanelLocation panelLocation) const {
    return !GetRootFor(panelLocation).Children().empty();
}

Text& UIFactory::SpawnLoadingScreenText(SceneObject& root) {
    return _uiFactoryConfiguration->LoadingText.Instantiate<Text>(root);
}

}
