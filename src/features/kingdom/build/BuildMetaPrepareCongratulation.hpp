#pragma once

#include "features/kingdom/build/BuildMetaRuntimeService.hpp"
#include "foundation/states/StateMachine.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Kingdom {

// Everything makes way for the finished island.
class BuildMetaPrepareCongratulation final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Task<> HideCounters(engine::CancellationToken token);

    engine::Inject<BuildMetaRuntimeService> _runtimeService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
