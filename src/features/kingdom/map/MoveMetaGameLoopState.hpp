#pragma once

#include "features/kingdom/map/MapState.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::Kingdom {

// The balloon sails to the next kingdom, which opens; then the table comes back.
class MoveMetaGameLoopState final : public MapState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Task<> Travel(engine::CancellationToken token);
    void Sail(engine::CancellationToken token);
    // In each frame, since the window may change its shape meanwhile.
    void LookAtWay();

    float _way = 0; // of the camera, from 0 to 1
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
