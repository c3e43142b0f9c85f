#pragma once

#include "engine/tasks/Task.hpp"
#include "features/boosters/BoosterPanels.hpp"
#include "features/boosters/BoosterTypeContainer.hpp"
#include "features/boosters/GoldenMadnessPanel.hpp"

namespace Features::Boosters {

class GoldenMadnessPanelPresenter final : public BoosterPanelPresenter<GoldenMadnessPanel> {
public:
    engine::Task<> Initialize() override;

private:
    engine::Inject<GoldenMadnessSettingsData> _settingsData;
};

}
