#include "rewards/reveal/GameRewardsAnimationsPlayer.hpp"

#include "engine/tasks/RealSeconds.hpp"
#include "engine/ui/Fades.hpp"
#include "logging/Log.hpp"
#include "rewards/boxes/GiftRewardAnimationMonoComponent.hpp"
#include "rewards/boxes/RewardAnimationMonoComponent.hpp"
#include "rewards/boxes/RewardSpawnMoveMonoComponent.hpp"
#include "rewards/items/RewardItemChestAnimationsMonoComponent.hpp"
#include "rewards/reveal/RewardAttractorsUIDecoration.hpp"
#include "rewards/reveal/RewardsViewLayoutMonoComponent.hpp"
#include "rewards/reveal/RewardsViewTimerMonoComponent.hpp"
#include "ui/components/DownscaleAnimationMonoComponent.hpp"

#include <algorithm>

namespace Rewards {

using namespace engine;
using Global::PanelName;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;
using Presentation::SoundType;

namespace {

constexpr double secondsBetweenAppearances = 0.06;
constexpr double secondsBetweenDepartures = 0.08;
constexpr double secondsToLook = 0.5;
constexpr double secondsToPassBy = 0.8;
// Since his last touch. A player may just look on while a hand is dealt, with all that it brings.
constexpr double longestLook = 15;

struct Tile {
    SharedReward Reward;
    int Count = 1;
};

// Equal chests stand together.
std::vector<Tile> TilesOf(const RewardsList& rewards) {
    std::vector<Tile> tiles;
    for (const SharedReward& reward : rewards) {
        const auto* chest = dynamic_cast<const ChestReward*>(reward.get());
        const auto same = std::ranges::find_if(tiles, [chest](const Tile& tile) {
            const auto* other = dynamic_cast<const ChestReward*>(tile.Reward.get());
            return chest && other && chest->ChestType == other->ChestType;
        });
        if (same == tiles.end())
            tiles.push_back({reward});
        else
            ++same->Count;
    }
    return tiles;
}

// One after the other, each a little beyond its size.
void PopIn(const RewardItemViews& views) {
    for (std::size_t index = 0; index < views.size(); ++index) {
        Transform& view = views[index]->GetTransform();
        const Vector3 scale = view.LocalScale();
        ScaleTo(view, scale, 0.35)
            .SetFrom(Vector3::All(0))
            .SetEase(Ease::OutBack)
            .SetDelay(double(index) * secondsBetweenAppearances);
    }
}

}

GameRewardsAnimationsPlayer::GameRewardsAnimationsPlayer(Config<RewardAnimationConfig> config)
    : _config(std::move(config)),
      _animationUIDecoration(_config) {
    _gameRewardItemViewsFactory.Construct(_config->ItemViewsConfig);
}

Task<> GameRewardsAnimationsPlayer::Play(RewardsReveal reveal, CancellationToken token) {
    if (reveal.Rewards.empty()) {
        Log::Gameplay::Error("Try to play null rewards");
        co_return;
    }
    if (Pace::Current().IsInstant() || !_gameRewardItemViewsFactory.HasViewFor(reveal.Rewards))
        co_return;
    const std::shared_ptr<void> haste = _haste->Allow();
    const Task<> show = Show(std::move(reveal), token);
    co_await Ended(show);
    if (show.HasFailed()) {
        ShowOthersAgain();
        if (_panel) // or the window that is open is another show's
            _panelService->HidePanelForce(PanelName::RewardsPanel);
    }
    show.Result();
}

Task<> GameRewardsAnimationsPlayer::Show(RewardsReveal reveal, CancellationToken token) {
    if (_config->UseGameViews)
        _gameViewsDecoration.FadeGameViews();
    if (reveal.IsHideAllUi)
        co_await _animationUIDecoration.StartUI();
    Celebrate(token);
    const Panel panel = co_await OpenPanel(reveal.Sprite);
    const Box box =
        reveal.SpawnType == SpawnType::Chest
            ? panel->ResolveMonoComponent<GiftRewardAnimationMonoComponent>()->SpawnReward(reveal.GiftType)
            : nullptr;
    const RewardItemViews views =
        co_await (box ? BringOutOf(box, panel, reveal.Rewards, token) : ShowOnGrid(panel, reveal));
    co_await WaitForPlayer(panel, reveal.Rewards);
    if (box)
        ShowOthersAgain();
    else {
        co_await _animationUIDecoration.EndUI();
        UnfadeGameViews();
    }
    _confetti.Cancel(); // it falls behind the window, which leaves now
    const Task<> flights = _config->UseRewardAttractors ? FlyToCounters(panel, views) : Task<>();
    if (box)
        co_await box->ResolveMonoComponent<RewardAnimationMonoComponent>()->PlayCloseAnimation(token);
    if (_config->UseRewardAttractors)
        FadeTo(*panel->ResolveMonoComponent<CanvasGroup>(), 0, 0.25);
    else
        co_await GatherInTheMiddle(panel, views);
    co_await flights;
    if (reveal.LeadsToChests)
        HideBehindChests(panel);
    else if (panel)
        _panelService->HidePanelWithAnimation(PanelName::RewardsPanel);
}

void GameRewardsAnimationsPlayer::Celebrate(const CancellationToken& token) {
    _confetti = CancellationSource::Linked({token});
    _effectsService->PlayConfettiOnBordersOfScreen(_confetti.Token(), true);
    _soundsService->PlayAudio(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayJingle,
                              SoundType::Sound);
}

Task<GameRewardsAnimationsPlayer::Panel> GameRewardsAnimationsPlayer::OpenPanel(SpriteHandle title) {
    co_await _panelService->HidePanelForce(PanelName::RewardsPanel); // the last one's may still be fading
    const auto presenter =
        co_await _panelService->OpenPanelWithPresenter<RewardsPanelPresenter>(PanelName::RewardsPanel);
    _panel = presenter->Panel();
    _panel->Holder().SetAsLastSibling();
    if (title) {
        _panel->TitleImage->SetSprite(title);
        _panel->TitleImage->GetRect().SetSize(title->Size);
    }
    co_return _panel;
}

// A few in each frame, since a whole window of them at once would be seen as a jerk.
Task<RewardItemViews> GameRewardsAnimationsPlayer::SpawnHidden(RewardsList rewards, Ref<SceneObject> root,
                                                               CancellationToken closed) {
    constexpr std::size_t inOneFrame = 8;
    RewardItemViews views;
    for (const Tile& tile : TilesOf(_merger->AddUp(rewards))) {
        for (const auto& view : _gameRewardItemViewsFactory.SpawnItemViews({tile.Reward}, *root)) {
            if (tile.Count > 1)
                view->ShowTimes(tile.Count);
            view->Holder().SetActive(false);
            views.push_back(view);
        }
        if (!views.empty() && views.size() % inOneFrame == 0)
            co_await NextFrame(closed);
    }
    co_return views;
}

Task<RewardItemViews> GameRewardsAnimationsPlayer::ShowOnGrid(Panel panel, RewardsReveal reveal) {
    const CancellationToken closed = panel->DestroyToken();
    const auto layout = panel->ResolveMonoComponent<RewardsViewLayoutMonoComponent>();
    layout->Root().GetTransform().SetPosition(panel->Light->GetTransform().Position()); // no box needs room
    const RewardItemViews views = co_await SpawnHidden(reveal.Rewards, layout->Root(), closed);
    for (const auto& view : views)
        view->Holder().SetActive(true);
    layout->Setup(views);
    PopIn(views);
    co_await WaitUntilSeen(panel, reveal.AreKnown);
    co_return views;
}

Task<> GameRewardsAnimationsPlayer::WaitUntilSeen(Panel panel, bool areKnown) {
    const auto timer = panel->ResolveMonoComponent<RewardsViewTimerMonoComponent>();
    if (areKnown) {
        timer->Hide();
        co_return co_await Pause(secondsToPassBy, panel->DestroyToken());
    }
    co_await timer->Play();
    if (!timer)
        throw Cancelled(); // the window was closed
    timer->Hide();
}

Task<> GameRewardsAnimationsPlayer::WaitForPlayer(Panel panel, RewardsList rewards) const {
    const auto* boosters = _globalBoosterService.Find();
    const auto begins = [boosters](const SharedReward& reward) { // one that runs already only gets longer
        const auto* booster = dynamic_cast<const BoosterReward*>(reward.get());
        return booster && !(boosters && boosters->IsBoosterActive(booster->BoosterType));
    };
    if (std::ranges::none_of(rewards, begins) || _input->SecondsAtRest() < longestLook)
        return {};
    return panel->ResolveMonoComponent<RewardsViewTimerMonoComponent>()->WaitForTap();
}

Task<RewardItemViews> GameRewardsAnimationsPlayer::BringOutOf(Box box, Panel panel, RewardsList rewards,
                                                              CancellationToken token) {
    panel->ResolveMonoComponent<RewardsViewTimerMonoComponent>()->MakeRoomForBox();
    panel->Light->SetActive(false);
    const Task<RewardItemViews> spawning = SpawnHidden(rewards, panel->Holder(), panel->DestroyToken());
    co_await box->ResolveMonoComponent<RewardAnimationMonoComponent>()->PlayOpenAnimation(token);
    _soundsService->PlayAudio(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayChestOpen,
                              SoundType::Sound);
    const RewardItemViews views = co_await spawning;
    const auto layout = panel->ResolveMonoComponent<RewardsViewLayoutMonoComponent>();
    layout->Setup(views);
    Places places;
    for (const auto& slot : layout->SetupEmptyElements(views.size()))
        places.emplace_back([slot] { return slot->Position(); });
    RewardSpawnMoveMonoComponent::Transforms transforms;
    for (const auto& view : views)
        transforms.emplace_back(view->GetTransform());
    co_await box->ResolveMonoComponent<RewardSpawnMoveMonoComponent>()->MoveFromChest(transforms, places,
                                                                                      token);
    co_await RealSeconds(secondsToLook, token); // also for who is in a hurry
    for (const auto& view : views)
        view->Holder().SetParent(panel->Holder());
    co_return views;
}

// The window may be closed meanwhile, by whoever needs the screen.
Task<> GameRewardsAnimationsPlayer::FlyToCounters(Panel panel, RewardItemViews views) {
    for (const auto& view : views)
        if (auto* item = view->Get<RewardItemChestAnimationsMonoComponent>())
            item->InitializeCallbackAttract();
    return RewardAttractorsUIDecoration::MoveResourcesToPanels(views, panel->DestroyToken());
}

// From there the currencies go on to their counters.
Task<> GameRewardsAnimationsPlayer::GatherInTheMiddle(Panel panel, RewardItemViews views) {
    std::vector<Task<>> departures;
    for (const auto& view : views) {
        const double delay = double(departures.size()) * secondsBetweenDepartures;
        MoveTo(view->GetTransform(), panel->GetTransform().Position(), 0.28)
            .SetEase(Ease::InQuad)
            .SetDelay(delay);
        departures.push_back(
            view->Holder().AddComponent<Ui::DownscaleAnimationMonoComponent>().PlayAnimation(float(delay)));
    }
    return WhenAll(std::move(departures));
}

Task<> GameRewardsAnimationsPlayer::HideBehindChests(Panel panel) {
    constexpr double patience = 2;
    const double latest = FrameLoop::Current().Time() + patience;
    co_await Until([this, latest] {
        const auto chests = _panelService->GetPanel(PanelName::ChestGiverPanel);
        return (chests && chests->ResolveMonoComponent<Ui::PanelAnimationsMonoComponent>()->IsShown()) ||
               FrameLoop::Current().Time() > latest;
    });
    if (panel)
        _panelService->HidePanelForce(PanelName::RewardsPanel);
}

void GameRewardsAnimationsPlayer::ShowOthersAgain() {
    _animationUIDecoration.EndUI();
    UnfadeGameViews();
}

void GameRewardsAnimationsPlayer::UnfadeGameViews() {
    if (_config->UseGameViews)
        _gameViewsDecoration.UnFadeGameViews();
}

}
