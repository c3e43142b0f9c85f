#include "features/blackjack/states/BlackJackMoveToGameModeState.hpp"

#include "boot/modes/GameModes.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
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
    CloseTable(token);
    LoadGameMode(mode, opened->LoadState, std::move(token));
    _analyticService->OpenGameMode(mode);
    return {};
}

// The deck and the bet can be tapped as long as they can be seen.
Task<> BlackJackMoveToGameModeState::CloseTable(CancellationToken token) {
    constexpr double untilItIsDark = 0.6;
    co_await Pause(untilItIsDark, token);
    _table->SetTapsEnabled(false);
}

// Who still taps to stop auto-play meets the dark, the clouds or the game behind them.
Task<> BlackJackMoveToGameModeState::LoadGameMode(GameModeType mode, Boot::GlobalState loadState,
                                                  CancellationToken token) {
    constexpr double untilTheCloudsHaveGone = 0.3;
    const Subscription stop = _input->FingerDown.Subscribe([this] { _inputService->ClickAttempt(); });
    _screen->FadePanels();
    _table->SetCardRootPositionForAnimation();
    if (auto* startEffect = _startEffect.Find())
        co_await Tolerate(startEffect->RunAnimation(mode));
    _table->SetCardRootDefaultPosition();
    _screen->ClosePanel();
    if (token.IsCancelled())
        co_return;
    _payment->HandOver(mode);
    co_await Ended(_gameStateMachine->EnterState(loadState));
    co_await Pause(untilTheCloudsHaveGone, MachineToken());
}

Task<> BlackJackMoveToGameModeState::Exit(CancellationToken) {
    _table->SetTapsEnabled(true);
    _scoreCounter->Set(0);
    _cardViewService->ReturnViewsToPool();
    return {};
}

}
