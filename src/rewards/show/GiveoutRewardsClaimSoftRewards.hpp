/*
 * Declares the step that pays rewards other than chests and boosters. Control runs from Apply to
 * PlaySoftRewardsVisual, which starts a PlayEffect for each class; that one goes through Fly to
 * FlyTo and then starts the payment.
 */
#pragma once

#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/icons/IIconService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/giveout/RewardsPayment.hpp"
#include "rewards/items/CoinSounds.hpp"
#include "rewards/items/RewardCounters.hpp"
#include "rewards/show/GiveoutRewardsState.hpp"
#include "ui/panels/IUIFactory.hpp"

namespace Rewards {

// Lets each currency fly to its counter and pays it there, one kind after the other.
class GiveoutRewardsClaimSoftRewards final : public GiveoutRewardsState {
    engine::Task<> Apply(engine::CancellationToken token) override;
    std::optional<Foundation::StateType> Next() const override;

    // The group comes by value here and below, as a coroutine can still be running when its
    // caller's own group is gone.
    engine::Task<> PlaySoftRewardsVisual(RewardsGroup rewards, engine::CancellationToken token);
    // Of rewards of one class. They are paid even if nothing flies, as where their counter isn't there.
    engine::Task<> PlayEffect(RewardsGroup rewards, double delay, engine::CancellationToken token);
    // The delay counts from the call, with the loading of the icon included.
    engine::Task<> Fly(RewardsGroup rewards, double delay, engine::CancellationToken token);
    // The value is the total of the class, while reward is its first entry and decides the kind of
    // flight and its sounds.
    engine::Task<> FlyTo(engine::Ref<engine::Transform> target, SharedReward reward,
                         engine::SpriteHandle icon, std::int64_t value, engine::CancellationToken token);
    engine::Task<> PlayEventCurrencyCollectSoundWithDelay(std::int64_t count);
    void PlaySound(Presentation::SoundsGroupName group, Presentation::AudioClipName clip);

    // Emptied at the start of a visual, filled by its effects and awaited when they are all
    // through.
    std::vector<engine::Task<>> _payments;
    engine::Inject<RewardsPayment> _payment;
    engine::Inject<RewardCounters> _counters;
    engine::Inject<CoinSounds> _coinSounds;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Presentation::IIconService> _iconService;
    engine::Inject<Ui::IUIFactory> _uiFactory;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
