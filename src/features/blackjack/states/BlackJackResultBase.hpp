#pragma once

#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/ICardViewService.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "features/blackjack/rewards/HandPayment.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::BlackJack {

// The base of the steps that show a result. What was won is paid already; it appears in the purse at its
// moment of the animation, or when the step ends.
class BlackJackResultBase : public BlackJackState {
public:
    engine::Task<> Exit(engine::CancellationToken token) override;

protected:
    void HideScore() { _table->HideScoreText(); }
    void ResetRewardViews() { _table->ResetRewardViews(); }
    void PlaySound(Presentation::AudioClipName clip,
                   Presentation::SoundsGroupName group = Presentation::SoundsGroupName::BlackJack) {
        _soundsService->PlayAudio(group, clip, Presentation::SoundType::Sound);
    }
    // Not when the state was left meanwhile: then others lie on the table.
    engine::Task<> FadeAllCards(const engine::CancellationToken& token);
    void EndState(const engine::CancellationToken& token);

    engine::Inject<HandPayment> _payment;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<IBlackJackTable> _table;
    engine::Inject<ICardViewService> _cardViewService;
    engine::Inject<IBlackJackGameService> _gameService;
    engine::Inject<ScoreCounter> _scoreCounter;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
