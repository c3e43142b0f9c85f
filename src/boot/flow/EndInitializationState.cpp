#include "boot/flow/EndInitializationState.hpp"

#include "presentation/sounds/ISoundsService.hpp"

namespace Boot {

using namespace engine;

Task<> EndInitializationState::Run(CancellationToken) {
    using namespace Presentation;
    _container->Get<ISoundsService>().PlayAudio(SoundsGroupName::MainGameplay,
                                                AudioClipName::MainGamePlayAmbient, SoundType::Music);
    _container->Get<IAnalyticService>().TrackApplicationLoaded();
    EnterState(GlobalState::ResolveTutorialState);
    co_return;
}

}
