#include "features/hunt/DuckHuntGameLoopState.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/hunt/RoyalHuntResolvePointsIncrementationState.hpp"
#include "foundation/collections/CollectionExtensions.hpp"
#include "foundation/tasks/Tolerate.hpp"

namespace Features::Hunt {

using namespace engine;
using namespace Presentation;

namespace {

constexpr double secondsAfterLastShot = 0.4;

}

Task<> DuckHuntGameLoopState::Enter(CancellationToken token) {
    _spawner->SpawnDucks();
    for (const Ref<DuckActor>& duck : _spawner->Ducks())
        _clicks += duck->Shot.Subscribe([this](DuckActor& shot) { OnDuckClick(shot); });
    if (_gameSimulator->IsSimulation())
        ShootByItself();
    co_await _lastShot.Wait(token);
    co_await Complete(token);
    co_await StateMachine().EnterState<RoyalHuntResolvePointsIncrementationState>();
}

Task<> DuckHuntGameLoopState::Exit(CancellationToken) {
    _clicks.Clear();
    return {};
}

DuckHuntGamePanelPresenter& DuckHuntGameLoopState::PanelPresenter() const {
    return _panelService->GetPanelPresenter<DuckHuntGamePanelPresenter>(
        Global::PanelName::DuckHuntPartyGamePanel);
}

void DuckHuntGameLoopState::OnDuckClick(DuckActor& duck) {
    if (_runtimeService->IsOver())
        return;
    const DuckHuntShotReward money = _runtimeService->Shoot();
    duck.Close();
    _spawner->UnRegisterDuck(duck);
    CountShot();
    _soundsService->PlayAudio(SoundsGroupName::RoyalHuntGameMode, AudioClipName::RoyalHuntHit,
                              SoundType::Sound);
    if (money) {
        PanelPresenter().ShowHit(duck.Target(), *money);
        _interactor->PlayPaidDuck(duck, *money);
    } else {
        PanelPresenter().ShowMiss();
        _interactor->PlayEmptyDuck(duck);
    }
    if (_runtimeService->IsOver())
        _lastShot.Complete();
}

void DuckHuntGameLoopState::CountShot() {
    Foundation::Tolerate<Log::Gameplay>("A shot is missing in the statistic:",
                                        _statistic->Add(Player::PlayerStatisticType::Hunting_Prey, 1));
    _questService->HandleProgressQuest(Progression::QuestType::KillDuck, int(_runtimeService->Bet));
}

void DuckHuntGameLoopState::ShootByItself() {
    auto ducks = _spawner->Ducks();
    Foundation::CollectionExtensions::Shuffle(ducks);
    for (const Ref<DuckActor>& duck : ducks)
        OnDuckClick(*duck);
}

Task<> DuckHuntGameLoopState::Complete(CancellationToken token) {
    for (const Ref<DuckActor>& duck : _spawner->Ducks())
        duck->Close();
    return Pause(secondsAfterLastShot, std::move(token));
}

}
