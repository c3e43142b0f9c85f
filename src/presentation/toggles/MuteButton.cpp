#include "presentation/toggles/MuteButton.hpp"

#include "presentation/toggles/MuteButton.hpp"

namespace Presentation {

void MuteButton::OnEnabled() {
    _subscriptions += _toggleButton->Clicked.Subscribe([this] {
        constexpr float slideSeconds = 0.2f;
        Mute(_isMute);
        _toggleAudioView->SetToggle(_isMute, slideSeconds);
    });
}

}
