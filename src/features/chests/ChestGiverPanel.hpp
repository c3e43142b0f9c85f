#pragma once

#include "engine/ui/Button.hpp"
#include "features/chests/ChestGiverLayoutQueueChestsMonoComponent.hpp"
#include "ui/panels/SilentPresenter.hpp"

namespace Features::Collections {

// Where chests are opened.
class ChestGiverPanel final : public Ui::PanelBase {
public:
    // The whole panel: the last cards wait for a tap.
    engine::Ref<engine::Button> PanelButton;
    engine::Ref<engine::SceneObject> TapHint;
    engine::Ref<ChestGiverLayoutQueueChestsMonoComponent> QueueChestsScroll;
    engine::Ref<engine::SceneObject> ChestRoot, CardsRoot;
    // Beside the lid, for the chest's currencies.
    std::vector<engine::Ref<engine::RectTransform>> CurrencyPlaces;
    // Says that the booster StampsFestival makes chests better.
    engine::Ref<engine::SceneObject> StampsFestival;
    // Its cards lie on a sheet of their own.
    engine::Ref<engine::RectTransform> FestivalSheet;
    engine::TemplateHandle Chest, Card;

private:
    BOOST_DESCRIBE_CLASS(ChestGiverPanel, (),
                         (PanelButton, TapHint, QueueChestsScroll, ChestRoot, CardsRoot, CurrencyPlaces,
                          StampsFestival, FestivalSheet, Chest, Card),
                         (), ())
};
using ChestGiverPanelPresenter = Ui::SilentPresenter<ChestGiverPanel>;

}
