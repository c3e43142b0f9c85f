#include "features/plinko/states/PlinkoPrepareState.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/plinko/states/PlinkoResolveGameLoopState.hpp"

namespace Features::Plinko {

using namespace engine;
using Presentation::AudioClipName;

Task<> PlinkoPrepareState::Enter(CancellationToken token) {
    Scene().PlaceElements();
    PlaySound(AudioClipName::PlinkoOpenGameMode);
    PlaySound(AudioClipName::PlinkoAmbient, Presentation::SoundType::Music);
    co_await WhenAll(Scene().PlayPlinkoOpen(token), Pause(1.4, token));
    Presenter().Show();
    co_await EnterNext<PlinkoResolveGameLoopState>(token);
}

}
