/*
 * Defines the state that judges a hand and the steps that present its outcome. The judge names the
 * next step as a template argument and hands over the rewards in a RewardPayloadData.
 * BlackJackWonState unpacks that payload and calls Play, so a winning step supplies only Play,
 * while the lose and fold steps have no payload and override Enter. The common base holds the
 * table services and the Exit that clears the table.
 */
#pragma once

#include "features/autobattle/IAutoBattleGameContentEntity.hpp"
#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/IBlackJackRewardsCreator.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/ICardViewService.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/IRewardsService.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "features/blackjack/states/RewardPayloadData.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::BlackJack {

// Decides what a hand has won, and which step shows it.
class BlackJackResultState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    // Of the hand's value; none when it pays nothing.
    std::optional<Rewards::ScoreRewardBase> GetReward();
    // Of the first two cards, or the bonus for 21.
    Rewards::SharedReward GetAdditionalReward();

private:
    void EnterWithout(const engine::CancellationToken& token);
    void EnterWith(Rewards::SharedReward reward, Rewards::SharedReward additionalReward);
    // Next has to be a state that accepts a payload. Both rewards are moved into a fresh payload,
    // and a step that needs only one leaves the second null.
    template <class Next>
    void EnterWon(Rewards::SharedReward reward, Rewards::SharedReward additionalReward = nullptr) {
        StateMachine().EnterState<Next>(
            std::make_shared<RewardPayloadData>(std::move(reward), std::move(additionalReward)));
    }

    // Holds the hand that is judged. It stays filled until the result step that follows exits.
    engine::Inject<IBlackJackGameService> _gameService;
    engine::Inject<IRewardsService> _rewardsService;
    engine::Inject<IBlackJackRewardsCreator> _rewardsCreator;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
    engine::Inject<IBlackJackRuntimeService> _runtimeService;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
    // Its CoinCap collects the money of score rewards and additional rewards, added while they are
    // looked up and not when they are paid.
    engine::Inject<Markov::BlackJackMarkovProcessData> _processData;
};

// The base of the steps that show a result. Whatever becomes of their animations, what was won is paid.
class BlackJackResultBase : public BlackJackState {
public:
    // A step that overrides this has to call it as well, or the hand and its card views stay on
    // the table.
    engine::Task<> Exit(engine::CancellationToken token) override;

protected:
    void HideScore() { _table->HideScoreText(); }
    void ResetRewardViews() { _table->ResetRewardViews(); }
    // The group defaults to BlackJack; the fold step names AutoBattle for the sound of its button.
    void PlaySound(Presentation::AudioClipName clip,
                   Presentation::SoundsGroupName group = Presentation::SoundsGroupName::BlackJack) {
        _soundsService->PlayAudio(group, clip, Presentation::SoundType::Sound);
    }
    // Not when the state was left meanwhile: then others lie on the table.
    engine::Task<> FadeAllCards(const engine::CancellationToken& token);
    // Call it last in a step, after payments and fades have been awaited, since it moves on to the
    // reload.
    void EndState(const engine::CancellationToken& token);

    engine::Inject<IBlackJackTable> _table;
    engine::Inject<ICardViewService> _cardViewService;
    engine::Inject<IBlackJackGameService> _gameService;
    engine::Inject<ScoreCounter> _scoreCounter;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

// Declaring an Enter with a payload would hide the inherited one that takes only a token, so the
// using-declaration keeps both overloads visible.
class BlackJackWonState : public BlackJackResultBase, public Foundation::IPayloadState {
public:
    using BlackJackResultBase::Enter;
    // A payload of another type makes the reference cast throw std::bad_cast. Play receives its
    // own copy, so the rewards stay alive while it is suspended, even after data is gone.
    engine::Task<> Enter(Foundation::PayloadData data, engine::CancellationToken token) final {
        return Play(dynamic_cast<const RewardPayloadData&>(*data), std::move(token));
    }

protected:
    virtual engine::Task<> Play(RewardPayloadData won, engine::CancellationToken token) = 0;
};

// Waits briefly, pays the score reward and lets the cards fade only when the payment has finished.
class BlackJackVictoryState final : public BlackJackWonState {
    engine::Task<> Play(RewardPayloadData won, engine::CancellationToken token) override;
    engine::Inject<IBlackJackRewardsCreator> _rewardsCreator;
};

// Pays the additional reward while the cards fade. The big win sound and the text animation are
// left out in a simulation.
class BlackJackTwentyOneRewardState final : public BlackJackWonState {
    engine::Task<> Play(RewardPayloadData won, engine::CancellationToken token) override;
    engine::Inject<IBlackJackRewardsCreator> _rewardsCreator;
};

class BlackJackLoseState final : public BlackJackResultBase {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

// A lost hand is worth something while an event collects folded cards.
class BlackJackFoldState final : public BlackJackResultBase {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    float WaitForPause();
    engine::Task<> AddFoldCurrency();
    engine::Task<> MoveCardsToFold();
    // The task is taken by value, so the coroutine keeps its own copy for as long as it waits.
    engine::Task<> PumpFoldButton(engine::Task<> firstCard);
    void IncreaseProgressOpenFoldEvent();

    // Asked for the fold button again after the pause and the payment, because the button can
    // disappear in between.
    engine::Inject<IBlackJackRuntimeService> _runtimeService;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
    engine::Inject<Rewards::Wallet> _wallet;
    // Fetched with Find() and checked for null, like _contentService below: a fold works without
    // either of them.
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<GlobalEvents::IGlobalEventsGameContentService> _contentService;
};

}
