#include "features/hunt/DuckHuntResultState.hpp"

#include "engine/tasks/Pace.hpp"
#include "foundation/tasks/Tolerate.hpp"

namespace Features::Hunt {

using namespace engine;
using Global::PanelName;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;

Task<> DuckHuntResultState::Enter(CancellationToken token) {
    const DuckHuntCoins coins = _payment->Pay();
    co_await ShowDucks().Under(token);
    co_await ShowResult(coins, token);
    co_await ExitGameMode();
}

Task<> DuckHuntResultState::ShowDucks() {
    std::vector<Task<>> ways;
    for (const Ref<DuckActor>& duck : _spawner->Ducks())
        ways.push_back(_interactor->PlaySpareDuck(duck));
    return WhenAll(std::move(ways));
}

Task<> DuckHuntResultState::ShowResult(DuckHuntCoins coins, CancellationToken token) {
    Play(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayJingle);
    std::shared_ptr<void> haste = _haste->Allow();
    co_await PanelPresenter().ShowResult(token);
    haste = nullptr;
    BrokenDuckUIFxPlay(token);
    // Behind "Connection lost" nobody would see it.
    co_await While([this] { return _panelService->IsOpen(PanelName::ReconnectionPanel); }, token);
    haste = _haste->Allow();
    co_await Foundation::Tolerate<Log::Gameplay>(
        "A hunt's result isn't counted up to its end:", PanelPresenter().CountCoins(coins, token), token);
    co_await _haste->LetRead();
    haste = nullptr;
    Button& next = *PanelPresenter().Panel()->NextButton;
    next.SetInteractable(true);
    co_await next.WaitForClick(token);
}

Task<> DuckHuntResultState::BrokenDuckUIFxPlay(CancellationToken token) {
    while (_runtimeService->HasMiss() && !Pace::Current().IsInstant())
        for (const double pause : {1.5, 0.15, 0.3}) {
            co_await Pause(pause, token);
            PanelPresenter().Panel()->Lamps->PlayBrokenLump();
            Play(SoundsGroupName::RoyalHuntGameMode, AudioClipName::RoyalHuntBrokenDuckUI);
        }
}

Task<> DuckHuntResultState::ExitGameMode() {
    const auto clouds = co_await _loadingScreen->Cover();
    co_await _gameStateMachine->EnterState(Boot::GlobalState::LoadDefaultState);
}

void DuckHuntResultState::Play(SoundsGroupName group, AudioClipName sound) {
    _soundsService->PlayAudio(group, sound, Presentation::SoundType::Sound);
}

DuckHuntGamePanelPresenter& DuckHuntResultState::PanelPresenter() const {
    return _panelService->GetPanelPresenter<DuckHuntGamePanelPresenter>(PanelName::DuckHuntPartyGamePanel);
}

}
