#pragma once

#include "features/magicnumber/MagicNumberEventPanel.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::MagicNumber {

// Explains the event. When the bar is full, it shows how the gift is won.
class MagicNumberEventPanelPresenter final : public Ui::PanelPresenter<MagicNumberEventPanel> {
public:
    engine::Task<> Initialize() override;
    engine::Task<> PlayCompleteScenario(engine::CancellationToken token);

private:
    engine::Inject<Foundation::DateTimeCounter> _dateTimeCounter;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
