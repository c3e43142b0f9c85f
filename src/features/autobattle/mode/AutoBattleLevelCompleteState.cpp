#include "features/autobattle/mode/AutoBattleLevelCompleteState.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "features/autobattle/mode/AutoBattleCompleteBiomeState.hpp"
#include "features/autobattle/mode/AutoBattleTransitLevelState.hpp"
#include "features/autobattle/panels/AutoBattleChooseRewardsPanelPresenter.hpp"
#include "features/autobattle/panels/AutoBattleCompleteLevelPanelPresenter.hpp"
#include "features/autobattle/panels/AutoBattleFortunePanelPresenter.hpp"

namespace Features::AutoBattle {

using namespace engine;
using namespace Presentation;
using Global::PanelName;

Task<> AutoBattleLevelCompleteState::Play(CancellationToken token) {
    _haste->End();
    _board->ClearCards();
    co_await Pause(0.5, token); // for the last monster, which falls
    co_await _effects->WaitForReward().Under(token);
    _board->DisablePlaceHolders();
    FightPanel().Panel()->Bag->Close(); // more comes into it
    FightPanel().Hide();
    const AutoBattleLevelCompleteType kind = _levelCompleteService->Kind();
    if (kind == AutoBattleLevelCompleteType::ChooseReward)
        co_await GiveChosen(token);
    else if (kind == AutoBattleLevelCompleteType::FortuneWheel)
        co_await GiveMultiplied(token);
    else
        co_await GiveAll(token);
    _saveLoadService->Battle().IsFinish ? EnterNext<AutoBattleCompleteBiomeState>(token)
                                        : EnterNext<AutoBattleTransitLevelState>(token);
}

Task<> AutoBattleLevelCompleteState::GiveAll(CancellationToken token) {
    const int level = _levelService->LevelNumber();
    const Rewards::RewardsList rewards = _levelCompleteService->LevelRewards();
    _levelCompleteService->Complete(rewards);
    const auto panel = co_await _panelService->OpenPanelWithPresenter<AutoBattleCompleteLevelPanelPresenter>(
        PanelName::AutoBattleLevelCompleteRewardsPanel);
    const auto shown = panel->SpawnRewards(rewards, level);
    _soundsService->PlayAudio(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayJingle,
                              SoundType::Sound);
    _effectsService->PlayConfettiOnBordersOfScreen(StateMachine().CancellationToken(), true);
    co_await panel->Panel()->CollectButton->WaitForClick(token);
    co_await FlyIntoBag(shown, PanelName::AutoBattleLevelCompleteRewardsPanel, token);
}

Task<> AutoBattleLevelCompleteState::GiveChosen(CancellationToken token) {
    const auto panel = co_await _panelService->OpenPanelWithPresenter<AutoBattleChooseRewardsPanelPresenter>(
        PanelName::AutoBattleChooseRewardPanel);
    const AutoBattleShownReward chosen = co_await panel->Choose(_levelCompleteService->LevelRewards(), token);
    _levelCompleteService->Complete({chosen.Reward});
    co_await panel->OpenChosen(token);
    co_await FlyIntoBag({chosen}, PanelName::AutoBattleChooseRewardPanel, token);
}

Task<> AutoBattleLevelCompleteState::GiveMultiplied(CancellationToken token) {
    const AutoBattleWheelResult result = _levelCompleteService->SpinWheel();
    _levelCompleteService->Complete({result.Reward->Copy()});
    const auto panel = co_await _panelService->OpenPanelWithPresenter<AutoBattleFortunePanelPresenter>(
        PanelName::AutoBattleFortuneWheelPanel);
    co_await panel->Play(result, token);
    co_await FlyIntoBag({{result.Reward, panel->Panel()->Reward->GetTransform()}},
                        PanelName::AutoBattleFortuneWheelPanel, token);
    if (dynamic_cast<const Rewards::MoneyReward*>(result.Reward.get()))
        _soundsService->PlayAudio(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayMoveCollectCoins,
                                  SoundType::Sound);
    else if (dynamic_cast<const Rewards::EnergyReward*>(result.Reward.get()))
        _soundsService->PlayAudio(SoundsGroupName::BlackJack, AudioClipName::BlackJackCardCollectEnergy,
                                  SoundType::Sound);
}

Task<> AutoBattleLevelCompleteState::FlyIntoBag(std::vector<AutoBattleShownReward> rewards,
                                                PanelName panelName, CancellationToken token) {
    const AutoBattleRewardBagView& bag = *FightPanel().Panel()->Bag;
    bag.EnableBag();
    std::vector<Task<>> flights;
    for (const AutoBattleShownReward& shown : rewards)
        flights.push_back(_effects->FlyIntoBag(shown.Reward, shown.Place));
    co_await Pause(0.25, token); // for the eye to follow them
    co_await _panelService->HidePanelWithAnimation(panelName);
    co_await WhenAll(std::move(flights)).Under(token);
    bag.Pump();
    const Task<> landing = PutBagAway(StateMachine().CancellationToken());
    if (_saveLoadService->Battle().IsFinish) // otherwise the next level comes meanwhile
        co_await landing.Under(token);
}

Task<> AutoBattleLevelCompleteState::PutBagAway(CancellationToken token) {
    co_await _flyingEffectsService->WaitForLast(std::move(token));
    if (const auto panel = FightPanel().Panel())
        panel->Bag->DisableBag();
}

}
