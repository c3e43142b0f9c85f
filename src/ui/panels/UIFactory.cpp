#include "ui/panels/UIFactory.hpp"

#include "boot/assets/AddressableLoadContainer.hpp"
#include "engine/ui/Canvas.hpp"
#include "engine/ui/LastTap.hpp"
#include "ui/components/IDMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Ui {

using namespace engine;
using Global::PanelLocation;

namespace {

bool CoversOthers(PanelLocation layer) {
    return layer == PanelLocation::PopUp || layer == PanelLocation::Effects;
}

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
    if (CoversOthers(entry.PanelData.PanelLocation))
        LastTap::Current().Replace();
    const TemplateHandle panelTemplate =
        Boot::AddressableLoadContainer<TemplateHandle>(entry.PanelData.AssetReference).Get();
    auto& panel =
        panelTemplate.Instantiate<PanelBase>(GetRootFor(entry.PanelData.PanelLocation), &*entry.Container);
    // By which it is found and closed, however its template is called.
    panel.Holder().SetName(NameOf(panelName));
    panel.ResolveMonoComponent<IDMonoComponent>()->SetId(int(panelName));
    co_return &panel;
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
