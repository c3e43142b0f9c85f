#pragma once

#include "engine/ui/Input.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/items/GameRewardItemViewsFactory.hpp"
#include "rewards/model/IMergerRewardsService.hpp"
#include "rewards/reveal/RewardAnimationUIDecoration.hpp"
#include "rewards/reveal/RewardGameViewsUIDecoration.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "ui/components/Haste.hpp"

namespace Rewards {

// One reveal, and how it is to look.
struct RewardsReveal {
    RewardsList Rewards;
    ::Rewards::SpawnType SpawnType{};
    ::Rewards::GiftType GiftType{};
    // In place of the window's title picture.
    engine::SpriteHandle Sprite;
    bool IsHideAllUi = true;
    // Another window has just shown the rewards, so these only pass by on their way to the counters.
    bool AreKnown = false;
    // Chests are opened next, so the window stays until theirs covers what lies below.
    bool LeadsToChests = false;
};

// Reveals rewards in the rewards window: out of a box, or at once when there is none.
class GameRewardsAnimationsPlayer final : public engine::Object {
public:
    explicit GameRewardsAnimationsPlayer(engine::Config<RewardAnimationConfig> config);

    // Whatever goes wrong, the window is closed and the other panels are back when it ends.
    engine::Task<> Play(RewardsReveal reveal, engine::CancellationToken token);
    // Views without a window.
    RewardItemViews SpawnRewards(const RewardsList& rewards, engine::SceneObject& root) const {
        return _gameRewardItemViewsFactory.SpawnItemViews(rewards, root);
    }

private:
    using Panel = engine::Ref<RewardsPanel>;
    using Box = engine::Ref<Foundation::Actor>;

    engine::Task<> Show(RewardsReveal reveal, engine::CancellationToken token);
    void Celebrate(const engine::CancellationToken& token);
    engine::Task<Panel> OpenPanel(engine::SpriteHandle title);
    engine::Task<RewardItemViews> SpawnHidden(RewardsList rewards, engine::Ref<engine::SceneObject> root,
                                              engine::CancellationToken closed);
    engine::Task<RewardItemViews> ShowOnGrid(Panel panel, RewardsReveal reveal);
    static engine::Task<> WaitUntilSeen(Panel panel, bool areKnown);
    // A booster begins when it is paid, and would be over before an absent player comes back.
    engine::Task<> WaitForPlayer(Panel panel, RewardsList rewards) const;
    engine::Task<RewardItemViews> BringOutOf(Box box, Panel panel, RewardsList rewards,
                                             engine::CancellationToken token);
    static engine::Task<> FlyToCounters(Panel panel, RewardItemViews views);
    static engine::Task<> GatherInTheMiddle(Panel panel, RewardItemViews views);
    engine::Task<> HideBehindChests(Panel panel);
    void ShowOthersAgain();
    void UnfadeGameViews();

    engine::Config<RewardAnimationConfig> _config;
    GameRewardItemViewsFactory _gameRewardItemViewsFactory;
    RewardAnimationUIDecoration _animationUIDecoration;
    RewardGameViewsUIDecoration _gameViewsDecoration;
    Panel _panel; // of the latest show
    engine::CancellationSource _confetti;
    engine::Inject<engine::Input> _input;
    engine::Inject<Features::Boosters::IGlobalBoosterService> _globalBoosterService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<IMergerRewardsService> _merger;
    engine::Inject<Ui::Haste> _haste;
};

}
