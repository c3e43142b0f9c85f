#include "features/blackjack/states/BlackJackCoreGameLoopState.hpp"

#include "boot/modes/GameModes.hpp"
#include "engine/tasks/Pace.hpp"
#include "features/blackjack/states/BlackJackCalculateState.hpp"
#include "features/blackjack/states/BlackJackEnergyDeckChangerState.hpp"
#include "features/blackjack/states/BlackJackResolveEnergyState.hpp"
#include "logging/Log.hpp"

namespace Features::BlackJack {

using namespace engine;
using Progression::QuestType;

namespace {

constexpr float cardPause = 0.2f;
constexpr float lastCardPause = 0.25f;

}

Task<> BlackJackCoreGameLoopState::Enter(CancellationToken) {
    _table->SetDeckRootSpawnPos();
    return {};
}

Task<> BlackJackCoreGameLoopState::Exit(CancellationToken) {
    _table->SetDeckRootDefaultPos();
    return {};
}

void BlackJackCoreGameLoopState::SetupCards() {
    if (_cardsToDraw->Cards.empty())
        DecideCards();
    // Also for a hand that has waited while the player was elsewhere, for which others were unloaded.
    _scenesPreloader->PreLoad(GetSceneForPreload(_cardsToDraw->Cards));
}

void BlackJackCoreGameLoopState::DecideCards() {
    _chain->Process();
    _cardsToDraw->Cards = _gameService->GetCardDeal();
    std::string text = "CardsToDraw: ";
    for (const CardData& card : _cardsToDraw->Cards)
        text += std::to_string(card.CardId) + "__";
    Log::Deck::Debug("{}", text);
}

std::string BlackJackCoreGameLoopState::GetSceneForPreload(const std::vector<CardData>& cards) {
    const auto reward = _rewardsService->GetComboReward(cards.at(0).CardId, cards.at(1).CardId);
    const auto* game = dynamic_cast<const Rewards::GameModeReward*>(reward.get());
    const Boot::GameMode* mode = game ? Boot::GameModes::Find(game->Mode) : nullptr;
    return mode ? mode->SceneName : "";
}

Task<> BlackJackCoreGameLoopState::PlayHand(CancellationToken token) {
    if (co_await DrawCards(token)) {
        co_await Tolerate(OnHandDealt());
        EnterNext<BlackJackCalculateState>(token);
    } else if (IsEnergyBelowBet())
        EnterNext<BlackJackEnergyDeckChangerState>(token);
    else
        EnterNext<BlackJackResolveEnergyState>(token);
}

Task<bool> BlackJackCoreGameLoopState::DrawCards(CancellationToken token) {
    _inputService->LockInput();
    if (_giveoutRewardsService->GiveoutInProgress())
        co_await While([this] { return _giveoutRewardsService->GiveoutInProgress(); }, token);
    if (!co_await PayHand()) {
        _inputService->UnlockInput();
        co_return false;
    }
    const std::vector<CardData> cards = std::exchange(_cardsToDraw->Cards, {});
    const Task<> confirmation = _gameService->ConfirmCardDraw();
    _questService->HandleProgressQuest(QuestType::BlackJackCard,
                                       int(std::int64_t(cards.size()) * _payment->Prize().Bet));
    if (token.IsCancelled()) { // the player has left before a card was dealt: he has what the hand wins
        _payment->LeaveTable();
        co_await Tolerate(confirmation);
        co_return false;
    }
    _gameService->AddCardToHand(cards);
    if (IsAutoRoll() && NeedToHideDeck())
        DisableAutoRoll();
    co_await ShowCards(cards, token);
    co_await Tolerate(confirmation);
    co_return !co_await WasCancelled(Pause(lastCardPause, token));
}

bool BlackJackCoreGameLoopState::IsEnergyBelowBet() {
    return _energyService->Energy().Value() < _deckLevelsService->GetMultiplier();
}

Task<bool> BlackJackCoreGameLoopState::PayHand() {
    try {
        co_return co_await _payment->Pay(_cardsToDraw->Cards);
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        Log::Network::Error("Can remove energy to draw card {}", error.what());
    }
    co_return false;
}

Task<> BlackJackCoreGameLoopState::ShowCards(std::vector<CardData> cards, CancellationToken token) {
    Task<> lastCard;
    for (int index = 0; index < int(cards.size()); ++index) {
        lastCard = _gameService->SpawnCardView(cards[index], MachineToken());
        if (IsAutoRoll())
            _table->PumpDeck(index);
        if (co_await WasCancelled(Pause(cardPause, token)))
            co_return; // the table is cleared already
    }
    _scoreCounter->Set(_gameService->CalculateHandValue());
    co_await Tolerate(lastCard);
}

bool BlackJackCoreGameLoopState::NeedToHideDeck() {
    return _energyService->Energy().Value() == 0 && _payment->Prize().Energy == 0;
}

}
