#include "features/kingdom/buildings/BuildMetaBrokenBuildingMonoComponent.hpp"

namespace Features::Kingdom {

using namespace engine;

void BuildMetaBrokenBuildingMonoComponent::BrokeInitialize(int level) {
    _view->EnableView(level);
    if (level >= 0 || _view->EnableBroke())
        _view->SetupBrokeBuildingMaterial();
    else
        _pileOfAsh = _simpleEffectsService->GetPileOfAsh(Holder());
}

Task<> BuildMetaBrokenBuildingMonoComponent::ClearAway() {
    if (_pileOfAsh)
        _pileOfAsh->Destroy();
    return _view->IsShown() ? _animation->PlayHideAnimation() : Task<>();
}

}
