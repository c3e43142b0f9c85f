#include "features/raids/attack/BiomeAttackGameLoopState.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "foundation/collections/CollectionExtensions.hpp"
#include "ui/extensions/TweenExtensions.hpp"

namespace Features::Raids {

using namespace engine;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;

namespace {

constexpr float beforeBuildings = -6;

}

Task<> BiomeAttackGameLoopState::Enter(CancellationToken token) {
    Play(std::move(token));
    return {};
}

Task<> BiomeAttackGameLoopState::Play(CancellationToken token) {
    const Target target = co_await ChooseTarget(token);
    Begin({target});
    if (!Outcome().IsShieldAttackScenario) {
        _statistics->Add(Player::PlayerStatisticType::Buildings_Destroyed, 1);
        // Who has been paid back is no news any more.
        _botsNewsService->RemovePlayerFromNewsList(_selection->CurrentEnemy()->FakeEnemy);
    }
    co_await ShowAttack(target, token);
    EnterResult(token);
}

void BiomeAttackGameLoopState::Begin(const std::vector<Target>& chosen) {
    Presenter().PrepareAttack(chosen);
    _questService->HandleProgressQuest(Progression::QuestType::Attack, int(_raid->Bet()));
}

Task<> BiomeAttackGameLoopState::ShowAttack(Target target, CancellationToken token) {
    const std::shared_ptr<void> haste = _haste->Allow();
    PlaySound(SoundsGroupName::BiomeAttack, AudioClipName::AttackRadioSpawn);
    Presenter().PlayRadioAnimationEffect();
    co_await Bomb(target, token);
}

BiomeAttackGamePanelPresenter& BiomeAttackGameLoopState::Presenter() const {
    return _panelService->GetPanelPresenter<BiomeAttackGamePanelPresenter>(
        Global::PanelName::BiomeAttackGamePanel);
}

Task<BiomeAttackGameLoopState::Target> BiomeAttackGameLoopState::ChooseTarget(CancellationToken token) {
    const std::vector<Target> targets = Presenter().Targets();
    if (_gameSimulator->IsSimulation())
        co_return Foundation::CollectionExtensions::GetRandom(targets);
    const CompletionSource<Target> chosen;
    Subscriptions taps;
    for (const Target& target : targets)
        taps += target.Mark->Clicked.Subscribe([chosen, target] { chosen.Complete(target); });
    co_return co_await chosen.Wait(token);
}

Markov::BlackJackMarkovProcessData& BiomeAttackGameLoopState::Outcome() const {
    return *_gameModesService->BlackJack()->Resolve<Markov::BlackJackMarkovProcessData>();
}

Task<> BiomeAttackGameLoopState::Bomb(Target target, CancellationToken token) {
    const bool isShield = Outcome().IsShieldAttackScenario;
    const Vector3 position = BiomeAttackGamePanelPresenter::AimOf(*target.Building);
    SceneObject& view = *_sceneService->GameSceneComponentsProvider().IslandRoot().Parent();
    co_await _config->Dirigible.Instantiate<BiomeAttackDirigibleEffect>(view).PlayAttackAnimation(
        position, isShield, token);
    Presenter().ShowHit(target);
    if (isShield) {
        PlayShieldReflectAnimation(position);
        co_await Pause(0.1, token);
    } else
        _kingdom->Destroy(*target.Building, position);
    Thunder(isShield);
    co_await Pause(0.7, token); // for the smoke
}

void BiomeAttackGameLoopState::PlayShieldReflectAnimation(Vector3 position) {
    Transform& shield =
        _config->Shield.Instantiate(*_sceneService->GameSceneComponentsProvider().IslandRoot().Parent())
            .GetTransform();
    shield.SetPosition({position.x, position.y, beforeBuildings});
    ScaleTo(shield, 1, 0.25).SetFrom(Vector3::All(0.5f)).SetEase(Ease::OutBack);
}

void BiomeAttackGameLoopState::Thunder(bool isShield) {
    if (!isShield)
        PlaySound(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayCoinRain);
    _cameraService->ResetPosition();
    Ui::TweenExtensions::DoShake(_cameraService->MainCamera()->GetTransform(),
                                 StateMachine().CancellationToken(), 0.8f, 0.2f, 14);
}

void BiomeAttackGameLoopState::PlaySound(SoundsGroupName group, AudioClipName sound) const {
    _soundsService->PlayAudio(group, sound, Presentation::SoundType::Sound);
}

}
