#include "features/hunt/DuckHuntLazyInitializationState.hpp"

namespace Features::Hunt {

using namespace engine;

Task<> DuckHuntLazyInitializationState::Enter(CancellationToken) {
    _config->DuckActor.Original();
    _loaded += _soundsStorage->Add(_config->SoundsAddressableGroup);
    _loaded += co_await _panelStorage->Add(_config->GamePanel, *_container, _container->Token());
    StateMachine().ConfirmInitialization();
}

}
