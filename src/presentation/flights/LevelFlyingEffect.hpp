#pragma once

#include "engine/scopes/Inject.hpp"
#include "presentation/flights/ICrownsCounter.hpp"
#include "presentation/flights/PooledFlights.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Presentation {

// Crowns that fly from a finished building to their counter.
class LevelFlyingEffect final : public engine::Object {
public:
    LevelFlyingEffect(engine::TemplateHandle crown, engine::SceneObject& root)
        : _crowns(engine::Make<PooledFlights>(std::move(crown), root)) {}

    // The counter tells itself when it comes on the screen; without one nothing flies.
    void SetCounter(engine::Ref<ICrownsCounter> counter) { _counter = std::move(counter); }
    engine::Task<> Play(engine::Vector3 startPosition, engine::CancellationToken token);
    void ReleaseAllObjects() { _crowns->ReleaseAll(); }

private:
    engine::Task<> PumpIcon(engine::CancellationToken token);

    engine::Inject<ISoundsService> _soundsService;
    engine::Share<PooledFlights> _crowns;
    engine::Ref<ICrownsCounter> _counter;
};

}
