#include "ui/settings/SettingsPanelPresenter.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace Ui {

using namespace engine;
using Presentation::ISoundsService;

Task<> SettingsPanelPresenter::Initialize() {
    SetUpSwitch(Panel()->MusicToggle, &ISoundsService::MuteMusic, &ISoundsService::MusicIsMute);
    SetUpSwitch(Panel()->SoundsToggle, &ISoundsService::MuteSounds, &ISoundsService::SoundsIsMute);
    for (const auto& toggle : {Panel()->VibrationToggle, Panel()->NotificationToggle})
        toggle->Initialize(true);
    SetUpWithdrawConsentButton();
    _subscriptions += Panel()->SupportButton->Clicked.Subscribe([this] { OnSupportButtonClick(); });
    _subscriptions +=
        Panel()->PrivacyPolicyButton->Clicked.Subscribe([this] { OnPrivacyPolicyButtonClick(); });
    _subscriptions += Panel()->CopyAccountIdText->Clicked.Subscribe([this] { OnCopyAccountIdClick(); });
    UpdateAccountIdText();
    return {};
}

void SettingsPanelPresenter::SetUpSwitch(const Ref<Presentation::ToggleViewMonoComponent>& toggle, Mute mute,
                                         IsMuted isMuted) {
    toggle->Initialize(((*_soundsService).*isMuted)());
    _subscriptions += toggle->Button().Clicked.Subscribe([this, toggle, mute, isMuted] {
        constexpr float slideSeconds = 0.2f;
        ISoundsService& sounds = *_soundsService;
        (sounds.*mute)(!(sounds.*isMuted)());
        toggle->SetToggle((sounds.*isMuted)(), slideSeconds);
    });
}

void SettingsPanelPresenter::SetUpWithdrawConsentButton() {
    Button& button = *Panel()->WithdrawConsentButton;
    button.Holder().SetActive(_publisherSdk->IsConsentRequired().value_or(false));
    _subscriptions += button.Clicked.Subscribe([this] { _publisherSdk->RevokeConsent(); });
}

void SettingsPanelPresenter::OnSupportButtonClick() {
    if (Publisher::GameDebugService::DebugEnabled(*_publisherSdk))
        _singlePanelScenarioService->OpenPanelWithoutInputCheck(Global::PanelName::DebugPanel);
    else
        _publisherSdk->OpenSupportPage("Settins Panel Support Button"); // the name in the publisher's records
}

void SettingsPanelPresenter::OnCopyAccountIdClick() {
    _desktop->CopyText(AccountId());
    OnCopiedClick();
}

Task<> SettingsPanelPresenter::OnCopiedClick() {
    constexpr double shownSeconds = 2;
    Panel()->AccountId->SetText("Copy in buffer");
    co_await Seconds(shownSeconds, Panel()->DestroyToken());
    UpdateAccountIdText();
}

void SettingsPanelPresenter::UpdateAccountIdText() {
    Panel()->AccountId->SetText("Account ID:\n" + AccountId());
}

}
