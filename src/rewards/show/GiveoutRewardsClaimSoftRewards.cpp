/*
 * Pays what is neither chest nor booster while icons fly from the UI root to the counters. The
 * rewards are taken from the group and split by class; the effects of the classes start one after
 * the other, and each adds its payment to _payments once its flight is over or has been skipped.
 * The step ends when those payments are done, and waits for the last flight as well if more
 * rewards are to come.
 */
#include "rewards/show/GiveoutRewardsClaimSoftRewards.hpp"

#include "engine/tasks/Pace.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "rewards/show/GiveoutRewardsClaimChestRewardsState.hpp"
#include "rewards/views/IsAnyOf.hpp"

#include <algorithm>
#include <numeric>

namespace Rewards {

using namespace engine;
using Global::PanelName;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;

namespace {

constexpr double secondsBetweenFlights = 0.85;

// In the order in which the classes come first.
std::vector<RewardsGroup> ByClass(const RewardsGroup& rewards) {
    std::vector<RewardsGroup> groups;
    for (const StorageRewardData& entry : rewards) {
        // A group is created with its first entry, so front is there. Classes are compared by
        // address, which needs Class() to return the same object for equal classes.
        const auto same = std::ranges::find_if(groups, [&entry](const RewardsGroup& group) {
            return &group.front().Reward->Class() == &entry.Reward->Class();
        });
        if (same == groups.end())
            groups.push_back({entry});
        else
            same->push_back(entry);
    }
    return groups;
}

// Rewards of 100 and 250 fly as 350. The start value has 64 bits because accumulate sums in its
// type; a plain 0 would make the sum an int.
std::int64_t ValueOf(const RewardsGroup& rewards) {
    return std::accumulate(
        rewards.begin(), rewards.end(), std::int64_t(),
        [](std::int64_t sum, const StorageRewardData& entry) { return sum + entry.Reward->Value(); });
}

}

Task<> GiveoutRewardsClaimSoftRewards::Apply(CancellationToken token) {
    // Whatever isn't a chest or a booster counts as soft, so a new kind of reward ends up here.
    // Once taken, these rewards are no longer found by the steps that follow, and this state has
    // to pay them.
    const RewardsGroup rewards = _rewardsStorage->TakeFromGroup(
        [](const SharedReward& reward) { return !IsAnyOf<ChestReward, BoosterReward>(reward); });
    if (!rewards.empty())
        co_await PlaySoftRewardsVisual(rewards, token);
}

std::optional<Foundation::StateType> GiveoutRewardsClaimSoftRewards::Next() const {
    return Foundation::StateType::Of<GiveoutRewardsClaimChestRewardsState>();
}

Task<> GiveoutRewardsClaimSoftRewards::PlaySoftRewardsVisual(RewardsGroup rewards, CancellationToken token) {
    _payments.clear();
    std::vector<Task<>> effects;
    for (const RewardsGroup& group : ByClass(rewards))
        effects.push_back(PlayEffect(group, double(effects.size()) * secondsBetweenFlights, token));
    // All effects have to be through before _payments is read, since they add to it at their end.
    co_await WhenAll(std::move(effects));
    // The group in hand stays in the storage until the check for the next one removes it, so front
    // exists and a size of 1 means the last group. Chests still in it count as more to come.
    const auto& groups = _rewardsStorage->Groups();
    // The player goes on at once, unless more is to come: its window would cover the counters.
    if (groups.size() > 1 || !groups.front().empty() || !_rewardsStorage->GetRewards().empty())
        co_await WasCancelled(_flyingEffectsService->WaitForLast(token));
    // Reached after a cancelled wait too, so the step doesn't end with payments under way.
    co_await WhenAll(_payments);
}

Task<> GiveoutRewardsClaimSoftRewards::PlayEffect(RewardsGroup rewards, double delay,
                                                  CancellationToken token) {
    // A flight needs a look that shows currency and a counter for the reward. If it fails or is
    // cancelled, control still comes back here, and the payment below follows.
    const auto& panel = _panelService->GetPanelPresenter<RewardsPanelPresenter>(PanelName::RewardsPanel);
    if (panel.Current().CurrencyViewType == RewardsPanelCurrencyViewType::Show &&
        _counters->PlaceFor(rewards.front().Reward))
        co_await WasCancelled(Foundation::Tolerate<Log::Rewards>("A reward is paid without its flight",
                                                                 Fly(rewards, delay, token)));
    _payments.push_back(_payment->Pay(rewards));
}

Task<> GiveoutRewardsClaimSoftRewards::Fly(RewardsGroup rewards, double delay, CancellationToken token) {
    const SharedReward first = rewards.front().Reward;
    // The delay runs while the icon loads: of 0.85 seconds, a load of 0.3 leaves 0.55 to wait. A
    // load longer than the delay makes the flight start late.
    const Task<> turn = Pause(delay, token);
    const SpriteHandle icon = co_await _iconService->Get(first, token);
    if (!icon)
        Log::Gameplay::Error("Cant find Icon to move");
    co_await turn;
    co_await FlyTo(_counters->PlaceFor(first), first, icon, ValueOf(rewards), token);
}

// A sound played before the co_await goes with the start of the flight, one after it with the end.
// The money and energy flights aren't given the token.
Task<> GiveoutRewardsClaimSoftRewards::FlyTo(Ref<Transform> target, SharedReward reward, SpriteHandle icon,
                                             std::int64_t value, CancellationToken token) {
    using enum AudioClipName;
    Transform& from = _uiFactory->UIRoot().GetTransform();
    if (IsAnyOf<MoneyReward>(reward)) {
        _coinSounds->Play(value);
        co_await _flyingEffectsService->PlayBoilingFlyingElements(from, target, icon, value);
        PlaySound(SoundsGroupName::MainGameplay, MainGamePlayMoveCollectCoins);
    } else if (IsAnyOf<EnergyReward>(reward)) {
        PlaySound(SoundsGroupName::MainGameplay, MainGamePlayMoveCollectEnergy);
        co_await _flyingEffectsService->PlayBoilingFlyingEnergyElement(from, target, icon, value);
        PlaySound(SoundsGroupName::BlackJack, BlackJackCardCollectEnergy);
    } else if (IsAnyOf<EventReward>(reward)) {
        // Not awaited, so that its delay runs alongside the flight.
        PlayEventCurrencyCollectSoundWithDelay(value);
        co_await _flyingEffectsService->PlayBoilingFlyingElementsPlinko(from, target, icon, value, token);
        PlaySound(SoundsGroupName::BlackJack, BlackJackCardCollectEnergy);
    } else {
        PlaySound(SoundsGroupName::MainGameplay,
                  IsAnyOf<FoldReward>(reward) ? MainGamePlayCollectSwords : MainGamePlayResourceCollect);
        co_await _flyingEffectsService->PlayBoilingFlyingElementsPlinko(from, target, icon, value, token);
    }
}

// Takes no token and so plays even when the flight is cancelled. A count of 5 still gets
// PlinkoCurrencyCollectHalf, 6 the other clip.
Task<> GiveoutRewardsClaimSoftRewards::PlayEventCurrencyCollectSoundWithDelay(std::int64_t count) {
    co_await Pause(0.625);
    PlaySound(SoundsGroupName::PlinkoEventMode,
              count <= 5 ? AudioClipName::PlinkoCurrencyCollectHalf : AudioClipName::PlinkoCurrencyCollect);
}

void GiveoutRewardsClaimSoftRewards::PlaySound(SoundsGroupName group, AudioClipName clip) {
    _soundsService->PlayAudio(group, clip, Presentation::SoundType::Sound);
}

}
