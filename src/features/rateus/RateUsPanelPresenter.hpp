#pragma once

#include "engine/tasks/CompletionSource.hpp"
#include "features/rateus/RateUsPanel.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::RateUs {

class RateUsPanelPresenter final : public Ui::PanelPresenter<RateUsPanel> {
public:
    engine::Task<> Initialize() override;
    // The chosen stars; 0 when the player closes the panel. Only his first tap counts.
    engine::Task<int> Play();

private:
    engine::Task<> ProcessStarsInput(int stars, engine::CompletionSource<int> rating);
};

}
