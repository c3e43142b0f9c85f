#pragma once

#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/build/CongratulationsPanel.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Kingdom {

class CongratulationsPanelPresenter final : public Ui::PanelPresenter<CongratulationsPanel> {
public:
    engine::Task<> Initialize() override {
        Panel()->KingdomName->SetText(_biomeService->CurrentBiomeConfig().Value()->ViewName);
        return {};
    }

private:
    engine::Inject<IBiomeService> _biomeService;
};

}
