#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/ui/Button.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/boosters/BoosterTypeContainer.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Boosters {

// The windows that explain the boosters. All of them tell the time that is left.

class StampsFestivalPanel final : public Ui::PanelBase {};
class BigDealPanel final : public Ui::PanelBase {};

class GoldenMadnessPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Text> MultiplierText;

private:
    BOOST_DESCRIBE_CLASS(GoldenMadnessPanel, (), (MultiplierText), (), ())
};

class BuildersRushPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Text> DiscountText;
    engine::Ref<engine::Button> MoveToBuildMetaButton;

private:
    BOOST_DESCRIBE_CLASS(BuildersRushPanel, (), (DiscountText, MoveToBuildMetaButton), (), ())
};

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

class GoldenMadnessPanelPresenter final : public BoosterPanelPresenter<GoldenMadnessPanel> {
public:
    engine::Task<> Initialize() override;

private:
    engine::Inject<GoldenMadnessSettingsData> _settingsData;
};

class BuildersRushPanelPresenter final : public BoosterPanelPresenter<BuildersRushPanel> {
public:
    engine::Task<> Initialize() override;

private:
    void MoveToBuildMeta();

    engine::Inject<BuildersRushTypeData> _buildersRushData;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
