#pragma once

#include "features/blackjack/IWonGameService.hpp"
#include "features/blackjack/rewards/HandPrizes.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "tools/api/IGameSimulator.hpp"

namespace Features::BlackJack {

// Books a hand's stake and all that it wins in one call: whatever happens afterwards, neither gets lost, and
// nothing is paid twice. The player sees his winnings when the hand shows them.
class HandPayment final : public engine::Object, public IWonGameService {
public:
    // False when the energy doesn't cover the bet. A refusal raises WalletRefusedError.
    engine::Task<bool> Pay(std::vector<CardData> cards);
    // Of the hand that was paid last.
    const HandPrize& Prize() const { return _prize; }

    // Before the hand leads into the mode of the game that it has won.
    void HandOver(Rewards::GameModeType mode) { _wonGame = {mode, _prize.Bet, _prize.Coins}; }
    std::optional<WonGame> Take() override;
    std::int64_t VisitBet() const override { return _visitBet; }
    void Report(Rewards::GameModeType mode, std::int64_t bet, std::int64_t payout) override;

    // Shows what a hand that was left in the middle has won. The coins of a game wait for the player's
    // return, and fly into the purse then.
    void LeaveTable();
    void ComeToTable();

private:
    HandPrize _prize;
    std::optional<WonGame> _wonGame;
    std::int64_t _visitBet = 1;
    const HandPrizes _prizes;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Markov::BlackJackMarkovProcessData> _processData;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
};

}
