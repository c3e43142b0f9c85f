#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "engine/ui/Button.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::AutoBattle {

// A wheel whose slices multiply a reward. Where it stops is decided before it turns.
class AutoBattleFortunePanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Transform> Wheel;
    engine::Ref<engine::RectTransform> WheelRoot;
    std::vector<engine::Ref<engine::Text>> MultiplierTexts;
    engine::Ref<engine::Button> StartButton;
    engine::Ref<engine::Text> Promise, WonText;
    std::vector<engine::Ref<engine::CanvasGroup>> WinLights;
    engine::Ref<Rewards::RewardViewMonoComponent> Reward;
    engine::Ref<engine::ParticleSystem> Coins;

private:
    BOOST_DESCRIBE_CLASS(AutoBattleFortunePanel, (),
                         (Wheel, WheelRoot, MultiplierTexts, StartButton, Promise, WonText, WinLights, Reward,
                          Coins),
                         (), ())
};

}
