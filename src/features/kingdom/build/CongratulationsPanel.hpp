#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Kingdom {

// Names the kingdom that has just been finished.
class CongratulationsPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> NextButton;
    engine::Ref<engine::Text> KingdomName;

private:
    BOOST_DESCRIBE_CLASS(CongratulationsPanel, (), (NextButton, KingdomName), (), ())
};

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
