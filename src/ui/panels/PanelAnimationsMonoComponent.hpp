#pragma once

#include "engine/reflection/Reflection.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/panels/IPanelAnimation.hpp"

#include <optional>

namespace Ui {

// Shows and hides its panel by whichever animation stands beside it, and switches the panel's input.
class PanelAnimationsMonoComponent : public engine::Component {
public:
    void OnCreated() override;
    void OnDestroyed() override;

    // The panel takes taps from the beginning of its showing to the end of its hiding.
    virtual engine::Task<> Show();
    virtual engine::Task<> Hide();
    // The last hiding: whoever shows or hides the panel from then on only waits for the same end.
    engine::Task<> Leave();
    bool IsLeaving() const { return _leaving.has_value(); }
    void ForceShow();
    virtual void ForceHide();
    void SetInputState(bool isInteractable);
    // While windows cover the panel it takes no taps; afterwards it does if SetInputState says so.
    void CoverInput();
    void UncoverInput();
    bool IsPlaying() const { return _playing > 0; }
    // All of it is to be seen, and what lies below a whole screen can change unseen.
    bool IsShown() const { return !IsPlaying() && _canvasGroup->Alpha == 1; }

private:
    void ApplyInputState();
    void PlaySound(Presentation::AudioClipName clip);

    engine::Ref<IPanelAnimation> _panelAnimation;
    engine::Ref<engine::CanvasGroup> _canvasGroup;
    bool _isInteractable = true;
    int _covers = 0;
    std::optional<engine::Task<>> _leaving;
    int _playing = 0;      // an animation that is cut off ends after the next one has begun
    bool _isHeard = false; // windows are, the game's own screens aren't
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(PanelAnimationsMonoComponent, (), (), (), (_isHeard))
};

}
