#pragma once

#include "engine/scopes/Inject.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "presentation/toggles/ToggleViewMonoComponent.hpp"

namespace Presentation {

// Applies its own value at each press, so that a view carries one button for each state.
class MuteButton : public engine::Component {
public:
    void OnStarted() override { _toggleAudioView->Initialize(IsMuted()); }
    void OnEnabled() override;
    void OnDisabled() override { _subscriptions.Clear(); }

protected:
    ISoundsService& Sounds() const { return *_soundsService; }
    virtual bool IsMuted() const = 0;
    virtual void Mute(bool isMute) = 0;

private:
    engine::Inject<ISoundsService> _soundsService;
    engine::Ref<engine::Button> _toggleButton;
    bool _isMute = false;
    engine::Ref<ToggleViewMonoComponent> _toggleAudioView;
    engine::Subscriptions _subscriptions;

    BOOST_DESCRIBE_CLASS(MuteButton, (), (), (), (_toggleButton, _isMute, _toggleAudioView))
};

}
