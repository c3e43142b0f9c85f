#pragma once

#include "boot/IAnalyticService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "engine/ui/Input.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/IBlackJackScreen.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/ICardViewService.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "features/blackjack/rewards/HandPayment.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "features/raids/IBotsNewsNotifierService.hpp"
#include "presentation/IGameModeStartEffect.hpp"

namespace Features::BlackJack {

// A pair that opens a bonus mode. The table comes back when that mode ends.
class BlackJackMoveToGameModeState final : public BlackJackState, public Foundation::IPayloadState {
public:
    using BlackJackState::Enter;
    engine::Task<> Enter(Foundation::PayloadData data, engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    engine::Task<> CloseTable(engine::CancellationToken token);
    engine::Task<> LoadGameMode(Rewards::GameModeType mode, Boot::GlobalState loadState,
                                engine::CancellationToken token);

    engine::Inject<engine::Input> _input;
    engine::Inject<IBlackJackInputToUIService> _inputService;
    engine::Inject<HandPayment> _payment;
    engine::Inject<IBlackJackTable> _table;
    engine::Inject<IBlackJackScreen> _screen;
    engine::Inject<ICardViewService> _cardViewService;
    engine::Inject<ScoreCounter> _scoreCounter;
    engine::Inject<Raids::IBotsNewsNotifierService> _botsNewsNotifier;
    engine::Inject<Presentation::IGameModeStartEffect> _startEffect;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
    engine::Inject<Boot::IAnalyticService> _analyticService;
};

}
