#pragma once

#include "engine/ui/Button.hpp"
#include "ui/panels/SilentPresenter.hpp"

namespace Features::AdRewards {

// Ends a great moment, such as a finished kingdom. Whoever opens it waits for its button.
class CongratulationsPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> NextButton;

private:
    BOOST_DESCRIBE_CLASS(CongratulationsPanel, (), (NextButton), (), ())
};
using CongratulationsPanelPresenter = Ui::SilentPresenter<CongratulationsPanel>;

}
