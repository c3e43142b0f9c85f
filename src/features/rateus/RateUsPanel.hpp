#pragma once

#include "engine/tasks/CompletionSource.hpp"
#include "engine/ui/Button.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::RateUs {

class RateUsPanel final : public Ui::PanelBase {
public:
    // From one star up.
    std::vector<engine::Ref<engine::Button>> Stars;

private:
    BOOST_DESCRIBE_CLASS(RateUsPanel, (), (Stars), (), ())
};

class RateUsPanelPresenter final : public Ui::PanelPresenter<RateUsPanel> {
public:
    engine::Task<> Initialize() override;
    // The chosen stars; 0 when the player closes the panel. Only his first tap counts.
    engine::Task<int> Play();

private:
    engine::Task<> ProcessStarsInput(int stars, engine::CompletionSource<int> rating);
};

}
