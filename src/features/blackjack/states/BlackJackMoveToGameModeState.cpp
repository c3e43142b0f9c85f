#include "features/blackjack/states/BlackJackMoveToGameModeState.hpp"

#include "boot/modes/GameModes.hpp"
#include "features/blackjack/states/RewardPayloadData.hpp"

namespace Features::BlackJack {

using namespace engine;
using Rewards::GameModeReward;
using Rewards::GameModeType;

Task<> BlackJackMoveToGameModeState::Enter(Foundation::PayloadData data, CancellationToken token) {
    const auto& won = dynamic_cast<const RewardPayloadData&>(*data);
    const GameModeType mode = dynamic_cast<const GameModeReward&>(*won.Reward).Mode;
    const Boot::GameMode* opened = Boot::GameModes::Find(mode);
    if (!opened)
        throw std::out_of_range(std::string("no mode plays the game ") + NameOf(mode));
    if (auto* botsNews = _botsNewsNotifier.Find())
        botsNews->CancelNotification();
    _table->HideScoreTextForce();
    _table->SetTapsEnabled(false);
    LoadGameMode(mode, opened->LoadState, std::move(token));
    _analyticService->OpenGameMode(mode);
    return {};
}

Task<> BlackJackMoveToGameModeState::LoadGameMode(GameModeType mode, Boot::GlobalState loadState,
                                                  CancellationToken token) {
    _screen->FadePanels();
    _table->SetCardRootPositionForAnimation();
    if (auto* startEffect = _startEffect.Find())
        co_await Tolerate(startEffect->RunAnimation(mode));
    _table->SetCardRootDefaultPosition();
    _screen->ClosePanel();
    if (token.IsCancelled())
        co_return;
    _payment->HandOver(mode);
    _gameStateMachine->EnterState(loadState);
}

Task<> BlackJackMoveToGameModeState::Exit(CancellationToken) {
    _table->SetTapsEnabled(true);
    _scoreCounter->Set(0);
    _cardViewService->ReturnViewsToPool();
    return {};
}

}
