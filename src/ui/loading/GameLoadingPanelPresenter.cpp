#include "ui/loading/GameLoadingPanelPresenter.hpp"

namespace Ui {

using namespace engine;
using Global::PanelName;

namespace {

constexpr float barSeconds = 0.08f; // the whole start takes less than half a second

}

Task<> GameLoadingPanelPresenter::Initialize() {
    Panel()->Initialize();
    SetProgress(0, "Prepare to load", true);
    _subscriptions += Panel()->SupportButton->Clicked.Subscribe([this] { OnSupportButtonClick(); });
    _subscriptions +=
        _panelService->PanelOpened().Subscribe([this](PanelName name) { ShowUnless(name, true); });
    _subscriptions +=
        _panelService->PanelClosed().Subscribe([this](PanelName name) { ShowUnless(name, false); });
    return {};
}

void GameLoadingPanelPresenter::SetProgress(float percent, const std::string& description, bool isImmediate) {
    Panel()->FillBar.SetBarSizeFromNormalized(percent / 100, isImmediate ? 0 : barSeconds);
    if (Panel()->DescriptionText)
        Panel()->DescriptionText->SetText(description);
}

Task<> GameLoadingPanelPresenter::MakeWay() {
    constexpr float secondsToEnd = 0.12f;
    if (!Panel())
        co_return;
    SetInput(false);
    co_await Panel()->FillBar.SetBarSizeFromNormalized(1, secondsToEnd);
    co_await _panelService->HidePanelWithAnimation(PanelName::GameLoadingPanel);
}

Task<> GameLoadingPanelPresenter::WaitForRetry() {
    Panel()->FailureView->SetActive(true);
    return Panel()->RetryButton->WaitForClick(Panel()->DestroyToken());
}

void GameLoadingPanelPresenter::ShowUnless(PanelName panelName, bool isOpen) {
    if (panelName == PanelName::DebugPanel && DebugEnabled())
        Panel()->Holder().SetActive(!isOpen);
}

void GameLoadingPanelPresenter::OnSupportButtonClick() {
    if (DebugEnabled())
        _singlePanelScenarioService->OpenPanelWithoutInputCheck(PanelName::DebugPanel);
    else
        _publisherSdk->OpenSupportPage("Game Loading Support Button");
}

}
