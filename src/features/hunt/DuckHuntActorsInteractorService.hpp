#pragma once

#include "engine/config/Config.hpp"
#include "features/hunt/DuckActor.hpp"
#include "features/hunt/DuckHuntConfig.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "presentation/texts/IDisappearingTextService.hpp"

namespace Features::Hunt {

// Shows on the pond what a shot has brought. It runs on its own; nothing waits for it.
class DuckHuntActorsInteractorService final : public engine::Object {
public:
    engine::Task<> PlayPaidDuck(engine::Ref<DuckActor> duck, std::int64_t money);
    engine::Task<> PlayEmptyDuck(engine::Ref<DuckActor> duck);
    // A duck that nobody has shot leaves.
    engine::Task<> PlaySpareDuck(engine::Ref<DuckActor> duck);

private:
    engine::Task<> HideDuckAnimation(engine::Ref<DuckActor> duck);
    void PlayMoneyEffect(const DuckActor& duck);
    void Play(Presentation::AudioClipName sound);

    engine::Config<DuckHuntConfig> _config;
    engine::Inject<engine::Scope> _pond; // what is shown ends with it
    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Inject<Presentation::IDisappearingTextService> _disappearingTextService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
