#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/templates/Templates.hpp"
#include "features/magicnumber/MagicNumberFlight.hpp"
#include "features/magicnumber/MagicNumberProgressBarView.hpp"
#include "presentation/canvas/IEffectsCanvas.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::MagicNumber {

// The event's button receives the numbers and celebrates the full bar.
class MagicNumberButtonAnimationMonoComponent final : public engine::Component {
public:
    // Ends when the last of them has landed.
    engine::Task<> PlayNumbersFlyAnimation(int magicNumber, int numbersCount,
                                           engine::CancellationToken token);
    engine::Task<> FillProgress() { return _progressBar->FillProgress(); }
    engine::Task<> PlayEventButtonCompleteEffect(engine::CancellationToken token);

private:
    engine::Task<> ShineUntilWindow(engine::CancellationToken token);
    void PlayOncePumpButtonEffect();
    void PlayOncePumpIconEffect();
    // Where the hand shows its value. After a raid its coins are counted there: then on the cards' place.
    engine::Vector3 StartPoint() const;
    void PlaySound(Presentation::AudioClipName clip) const;

    engine::TemplateHandle _numbers;
    engine::Ref<engine::Transform> _body, _icon;
    engine::Ref<MagicNumberProgressBarView> _progressBar;
    engine::Tween _buttonPump, _iconPump;
    engine::Inject<Presentation::IEffectsCanvas> _canvas;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    BOOST_DESCRIBE_CLASS(MagicNumberButtonAnimationMonoComponent, (), (), (),
                         (_numbers, _body, _icon, _progressBar))
};

}
