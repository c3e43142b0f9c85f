#pragma once

#include "backend/INakamaService.hpp"
#include "engine/window/Desktop.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "publisher/IPublisherSdk.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"
#include "ui/settings/SettingsPanel.hpp"

namespace Ui {

class SettingsPanelPresenter final : public PanelPresenter<SettingsPanel> {
public:
    engine::Task<> Initialize() override;

private:
    using Mute = engine::Task<> (Presentation::ISoundsService::*)(bool isMute);
    using IsMuted = bool (Presentation::ISoundsService::*)() const;
    void SetUpSwitch(const engine::Ref<Presentation::ToggleViewMonoComponent>& toggle, Mute mute,
                     IsMuted isMuted);
    void SetUpWithdrawConsentButton();
    void OnSupportButtonClick();
    void OnPrivacyPolicyButtonClick() { _desktop->OpenLink(_publisherSdk->PrivacyPolicyLink()); }
    void OnCopyAccountIdClick();
    engine::Task<> OnCopiedClick();
    void UpdateAccountIdText();
    const std::string& AccountId() const { return _nakamaService->Profile().Account.UserId; }

    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Inject<BackEnd::INakamaService> _nakamaService;
    engine::Inject<Publisher::IPublisherSdk> _publisherSdk;
    engine::Inject<engine::IDesktop> _desktop;
};

}
