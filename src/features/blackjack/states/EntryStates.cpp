#include "features/blackjack/states/EntryStates.hpp"

#include "features/blackjack/states/RoutingStates.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;

namespace {

constexpr int framesForEvents = 10;

}

Task<> BlackJackBootstrapState::Enter(CancellationToken) {
    _inputService->LockInput();
    _luckyService->SetupCardsProbabilities();
    _screen->EnableScene();
    _soundsService->PlayAudio(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayAmbient,
                              SoundType::Music);
    return StateMachine().EnterState<BlackJackSetupDeckLevelState>();
}

Task<> BlackJackSetupDeckLevelState::Enter(CancellationToken) {
    _nextDeckStorage->UpdateAvailableMultipliers();
    return StateMachine().EnterState<BlackJackSetupDeckState>();
}

Task<> BlackJackSetupDeckState::Enter(CancellationToken token) {
    _gameService->SetupDecks(_deckDataService->CreateGameDeck(), _deckDataService->CreatePreparedDeck());
    co_await _gameService->Initialize();
    token.ThrowIfCancelled();
    co_await StateMachine().EnterState<BlackJackPrepareGameState>();
}

Task<> BlackJackPrepareGameState::Enter(CancellationToken token) {
    _cardLayoutService->Reset();
    _cardViewService->Reset();
    _gameService->UpdateLayoutForce();
    _scoreCounter->Set(_gameService->CalculateHandValue());
    co_await _screen->OpenPanels();
    EnterNext<BlackJackAwaitEventRewardsState>(token);
}

Task<> BlackJackAwaitEventRewardsState::Enter(CancellationToken token) {
    co_await Frames(framesForEvents, token);
    EnterNext<BlackJackResolveScenarioState>(token);
}

Task<> BlackJackCleanupState::Enter(CancellationToken) {
    _screen->DisableScene();
    _gameService->Cleanup();
    _cardViewService->ReturnViewsToPool();
    _screen->ClosePanel();
    if (auto* flyingEffects = _flyingEffectsService.Find())
        if (const auto eventCards = flyingEffects->EventCardEffect())
            eventCards->RemoveAll();
    return {};
}

}
