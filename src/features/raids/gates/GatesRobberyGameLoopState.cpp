#include "features/raids/gates/GatesRobberyGameLoopState.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "foundation/collections/CollectionExtensions.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::Raids {

using namespace engine;
using Presentation::AudioClipName;
using Presentation::EffectName;
using Presentation::SoundsGroupName;

Task<> GatesRobberyGameLoopState::Enter(CancellationToken token) {
    Play(std::move(token));
    return {};
}

Task<> GatesRobberyGameLoopState::Play(CancellationToken token) {
    std::vector<Task<>> flights;
    while (!_dataService->IsCompleted() &&
           !_sceneService->GameSceneComponentsProvider().ClosedGates().empty()) {
        const Ref<GateView> gate = co_await ChooseGate(token);
        _statistics->Add(Player::PlayerStatisticType::Doors_Opened, 1);
        _questService->HandleProgressQuest(Progression::QuestType::OpenDoor, int(_raid->Bet()));
        PlaySound(AudioClipName::RobberyGateOpen);
        const auto reward = _dataService->Open();
        if (!reward) {
            gate->OpenWithDragon();
            PlaySound(AudioClipName::RobberyDragonLose);
            co_await Pause(0.8, token); // he has to see who looks at him
            break;
        }
        gate->OpenWithCoins(reward->Size);
        flights.push_back(ShowCoins(gate, *reward, token));
    }
    if (_dataService->IsCompleted())
        Complete();
    co_await WhenAll(std::move(flights));
    EnterResult(token);
}

Task<Ref<GateView>> GatesRobberyGameLoopState::ChooseGate(CancellationToken token) {
    const auto closed = _sceneService->GameSceneComponentsProvider().ClosedGates();
    if (_gameSimulator->IsSimulation())
        co_return Foundation::CollectionExtensions::GetRandom(closed);
    const CompletionSource<Ref<GateView>> tapped;
    Subscriptions taps;
    for (const Ref<GateView>& gate : closed)
        taps += gate->Tapped().Subscribe([tapped, gate] { tapped.Complete(gate); });
    co_return co_await tapped.Wait(token);
}

Task<> GatesRobberyGameLoopState::ShowCoins(Ref<GateView> gate, GatesRobberyDataService::Gate reward,
                                            CancellationToken token) {
    const Vector3 place = gate->GetTransform().Position();
    for (const EffectName name : {EffectName::SafeOpen, EffectName::ChestWinCoins}) {
        const auto effect = _effectsService->GetEffect(name);
        effect->GetTransform().SetPosition(place - Vector3(0, 0.5f, 0));
        effect->PlayAsync(token);
    }
    const auto panel = _panelService->GetOpenedPanel<GatesRobberyGamePanel>();
    co_await _textService->ShowMessageWithMovingToTarget(
        Foundation::TextToLettersConverter::FormatWithSpace(reward.CountReward), place, panel->Landing(),
        1.5f, token);
    _coinSounds->Play(reward.CountReward);
    co_await panel->AddMoney(reward.CountReward);
}

void GatesRobberyGameLoopState::Complete() {
    PlaySound(AudioClipName::RobberyDragonVictory);
    PlaySound(AudioClipName::RobberyComplete);
    const auto closed = _sceneService->GameSceneComponentsProvider().ClosedGates();
    if (!closed.empty())
        closed.front()->ShowDefeatedDragon();
    _effectsService->PlayConfettiOnBordersOfScreen(StateMachine().CancellationToken(), true);
}

void GatesRobberyGameLoopState::PlaySound(AudioClipName sound) const {
    _soundsService->PlayAudio(SoundsGroupName::GateRobberyGameMode, sound, Presentation::SoundType::Sound);
}

}
