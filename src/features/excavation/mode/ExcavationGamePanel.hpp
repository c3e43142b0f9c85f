/*
 * Gathers the parts of the panel that the presenter and the game loop work on. No code here sets
 * them; the list at the end shows them to reflection, so a new part has to be named there too.
 */
#pragma once

#include "features/excavation/mode/ExcavationGroundMonoComponent.hpp"
#include "features/excavation/mode/ExcavationStatueMonoComponent.hpp"
#include "features/excavation/mode/TreasureItemsMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Excavation {

// Above, what the stones are for; below, the ground in which they lie.
class ExcavationGamePanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> HomeButton;
    engine::Ref<ExcavationGroundMonoComponent> Ground;
    engine::Ref<ExcavationStatueMonoComponent> Statue;
    engine::Ref<TreasureItemsMonoComponent> TreasureItems;

private:
    BOOST_DESCRIBE_CLASS(ExcavationGamePanel, (), (HomeButton, Ground, Statue, TreasureItems), (), ())
};

}
