#pragma once

#include "boot/flow/LoadBuildMetaState.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Boot {

// The same for a new player, who has not seen the counters yet.
class LoadBuildMetaTutorialState final : public LoadBuildMetaState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Ui::IPanelService> _panelService;
};

}
