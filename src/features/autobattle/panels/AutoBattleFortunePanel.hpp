#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "engine/ui/Button.hpp"
#include "features/autobattle/battle/AutoBattleLevelCompleteService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::AutoBattle {

// A wheel whose slices multiply a reward. Where it stops is decided before it turns.
class AutoBattleFortunePanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Transform> Wheel, WheelRoot;
    std::vector<engine::Ref<engine::Text>> MultiplierTexts;
    engine::Ref<engine::Button> StartButton;
    engine::Ref<engine::Text> Promise, WonText;
    engine::Ref<engine::SceneObject> RewardRoot;
    engine::Ref<engine::ParticleSystem> Coins;

private:
    BOOST_DESCRIBE_CLASS(AutoBattleFortunePanel, (),
                         (Wheel, WheelRoot, MultiplierTexts, StartButton, Promise, WonText, RewardRoot,
                          Coins),
                         (), ())
};

class AutoBattleFortunePanelPresenter final : public Ui::PanelPresenter<AutoBattleFortunePanel> {
public:
    engine::Task<> Initialize() override;
    // From the player's tap to the grown reward.
    engine::Task<> Play(AutoBattleWheelResult result, engine::CancellationToken token);

private:
    engine::Task<> Spin(int slot, engine::CancellationToken token);
    void PlaySound(Presentation::AudioClipName clip) const;

    engine::Config<AutoBattleWheelConfig> _config;
    engine::Inject<Rewards::IGlobalRewardsViewFactory> _rewardsViewFactory;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
