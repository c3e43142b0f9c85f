#pragma once

#include "engine/drawing/Text.hpp"
#include "presentation/toggles/ToggleViewMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Ui {

class SettingsPanel final : public PanelBase {
public:
    engine::Ref<Presentation::ToggleViewMonoComponent> MusicToggle, SoundsToggle;
    // Off, and deaf to taps: the game neither shakes the phone nor sends notices.
    engine::Ref<Presentation::ToggleViewMonoComponent> VibrationToggle, NotificationToggle;
    engine::Ref<engine::Button> WithdrawConsentButton, SupportButton, PrivacyPolicyButton;
    engine::Ref<engine::Text> AccountId;
    engine::Ref<engine::Button> CopyAccountIdText;

private:
    BOOST_DESCRIBE_CLASS(SettingsPanel, (),
                         (MusicToggle, SoundsToggle, VibrationToggle, NotificationToggle,
                          WithdrawConsentButton, SupportButton, PrivacyPolicyButton, AccountId,
                          CopyAccountIdText),
                         (), ())
};

}
