#pragma once

#include "engine/drawing/Text.hpp"
#include "features/boosters/GoldenMadnessGameModeMultiplierView.hpp"
#include "ui/hud/MultiplierFromDeckLevelAnimationMonoComponent.hpp"

namespace Features::Raids {

// The sum on a raid's result: what was won, then what the player's bet and a running booster make of it.
class RaidSumMonoComponent final : public engine::Component {
public:
    void SetMoneyText(std::int64_t money);
    engine::Task<> Count(std::int64_t won, std::int64_t bet, std::int64_t payout);

private:
    engine::Task<> SetMoneyDelayed(std::int64_t from, std::int64_t to);

    engine::Ref<engine::Text> _text;
    engine::Ref<engine::Transform> _hoard; // grows with the sum
    engine::Ref<Ui::MultiplierFromDeckLevelAnimationMonoComponent> _multiplier;
    engine::Ref<Boosters::GoldenMadnessGameModeMultiplierView> _goldenMadness;
    float _seconds = 0.6f; // of each count
    engine::Inject<Presentation::ISoundsService> _soundsService;
    BOOST_DESCRIBE_CLASS(RaidSumMonoComponent, (), (), (),
                         (_text, _hoard, _multiplier, _goldenMadness, _seconds))
};

}
