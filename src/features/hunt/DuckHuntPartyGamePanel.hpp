#pragma once

#include "engine/ui/Button.hpp"
#include "features/hunt/DuckHuntHitsObserverMonoComponent.hpp"
#include "features/hunt/DuckHuntRewardMonoComponent.hpp"
#include "ui/components/VisualIconPlayerMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"
#include "ui/widgets/PopIn.hpp"

namespace Features::Hunt {

// What frames the pond: the lamps above it, the tray with the shots and their coins below it, and the result
// that comes over all of it.
class DuckHuntPartyGamePanel final : public Ui::PanelBase {
public:
    engine::Ref<DuckHuntHitsObserverMonoComponent> Lamps, Slots;
    engine::Ref<DuckHuntRewardMonoComponent> Reward, Result;
    engine::Ref<Ui::VisualIconPlayerMonoComponent> Opponent;
    // The badges of the bet, hidden for the plain one.
    std::vector<engine::Ref<engine::SceneObject>> DeckMultipliers;
    // Its letters, after four hits.
    engine::Ref<Ui::PopIn> PerfectText;
    engine::Ref<engine::Transform> Hoard;
    engine::Ref<engine::Button> NextButton;
    engine::Ref<engine::ClipPlayer> Animation;
    engine::ClipHandle ResultClip;

private:
    BOOST_DESCRIBE_CLASS(DuckHuntPartyGamePanel, (),
                         (Lamps, Slots, Reward, Result, Opponent, DeckMultipliers, PerfectText, Hoard,
                          NextButton, Animation, ResultClip),
                         (), ())
};

}
