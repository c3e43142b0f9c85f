#pragma once

#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Boosters {

// The windows that explain the boosters. All of them tell the time that is left.

class StampsFestivalPanel final : public Ui::PanelBase {};
class BigDealPanel final : public Ui::PanelBase {};

template <class Panel>
class BoosterPanelPresenter : public Ui::PanelPresenter<Panel> {
public:
    engine::Task<> Initialize() override {
        this->Panel()->template ResolveMonoComponent<Ui::DateTimeCounterViewTextMonoComponent>()->Initialize(
            *_dateTimeCounter);
        return {};
    }

private:
    engine::Inject<Foundation::DateTimeCounter> _dateTimeCounter; // the booster's
};

using StampsFestivalPanelPresenter = BoosterPanelPresenter<StampsFestivalPanel>;
using BigDealPanelPresenter = BoosterPanelPresenter<BigDealPanel>;

}
