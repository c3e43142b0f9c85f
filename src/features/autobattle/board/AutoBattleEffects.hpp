#pragma once

#include "engine/animation/Motions.hpp"
#include "features/autobattle/board/AutoBattleGameSceneProvider.hpp"
#include "presentation/canvas/IEffectsCanvas.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/icons/IIconService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "presentation/texts/IDisappearingTextService.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::AutoBattle {

// Sounds, bursts and shakes, and what was won on its way into the bag.
class AutoBattleEffects final : public engine::Object {
public:
    void PlaySound(Presentation::AudioClipName clip) const;
    // None for a name without an effect.
    engine::Ref<Presentation::EffectPlayer> PlayEffect(Presentation::EffectName effectName,
                                                       engine::Vector3 place) const;
    void Shake(float strength, double seconds = 0.8);
    // A card turns into coins, with their amount above it.
    void PlayMoneyEffect(engine::Vector3 place, std::int64_t coins, engine::Vector3 textPlace) const;

    // Three coin cards.
    void PlayBigWin(Presentation::EffectName effectName, std::int64_t coins) const;

    // Shows where it lay before it flies; nothing for none.
    void GiveReward(Rewards::SharedReward reward, engine::Vector3 place);
    // Until the last of them is in the bag.
    engine::Task<> WaitForReward() const;
    // From its panel: a chest itself, all else as many small pictures.
    engine::Task<> FlyIntoBag(Rewards::SharedReward reward, engine::Ref<engine::Transform> from);

private:
    AutoBattleGameSceneProvider& Scene() const { return _sceneService->GameSceneComponentsProvider(); }
    engine::Task<> ShowReward(Rewards::SharedReward reward, engine::Vector3 place);
    engine::Task<> PutInto(engine::Ref<engine::Transform> bag, engine::Ref<engine::Transform> shown,
                           double delay = 0);
    void PlaySoundOf(const Rewards::RewardBase& reward) const;

    engine::Tween _shake;
    engine::Task<> _reward;
    engine::Inject<Boot::ISceneService<AutoBattleGameSceneProvider>> _sceneService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Inject<Presentation::IEffectsCanvas> _canvas;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Presentation::IDisappearingTextService> _disappearingTextService;
    engine::Inject<Presentation::IIconService> _iconService;
    engine::Inject<Rewards::IGlobalRewardsViewFactory> _rewardsViewFactory;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
