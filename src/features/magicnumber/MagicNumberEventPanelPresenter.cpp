#include "features/magicnumber/MagicNumberEventPanelPresenter.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/magicnumber/MagicNumberGift.hpp"
#include "features/magicnumber/MagicNumberProgressBarView.hpp"
#include "presentation/components/ParticlePlayer.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"

namespace Features::MagicNumber {

using namespace engine;
using enum Presentation::AudioClipName;

Task<> MagicNumberEventPanelPresenter::Initialize() {
    Panel()->ResolveMonoComponent<Ui::DateTimeCounterViewTextMonoComponent>()->Initialize(*_dateTimeCounter);
    return {};
}

Task<> MagicNumberEventPanelPresenter::PlayCompleteScenario(CancellationToken token) {
    const auto playSound = [this](Presentation::AudioClipName clip) {
        _soundsService->PlayAudio(Presentation::SoundsGroupName::MagicNumber, clip,
                                  Presentation::SoundType::Sound);
    };
    playSound(MagicNumberButtonActivation);
    co_await Pause(0.5, token);
    playSound(MagicNumberFinalEventProgressBarMovement);
    co_await Panel()->ResolveMonoComponent<MagicNumberProgressBarView>()->FillProgress();
    Panel()->ResolveMonoComponent<Presentation::ParticlePlayer>()->PlayParticle();
    co_await Panel()->ResolveMonoComponent<MagicNumberGift>()->PlayIconPump(token);
}

}
