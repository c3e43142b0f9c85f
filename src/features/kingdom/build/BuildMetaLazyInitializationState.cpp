#include "features/kingdom/build/BuildMetaLazyInitializationState.hpp"

namespace Features::Kingdom {

using namespace engine;

Task<> BuildMetaLazyInitializationState::Enter(CancellationToken) {
    for (const TemplateHandle& seen : {_config->TargetElement, _config->BiomeAttackExplodeContainer})
        seen.Original();
    for (const Ui::PanelData& panel : _config->Panels)
        _panels += co_await _panelStorage->Add(panel, *_container, _container->Token());
    StateMachine().ConfirmInitialization();
}

}
