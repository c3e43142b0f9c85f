#pragma once

#include "engine/base/Event.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"

#include <cstdint>
#include <string>

namespace Features::BlackJack {

// What a hand moves on the table besides its cards: the deck, the bet button, the hand's value and the score
// bar.
class IBlackJackTable {
public:
    virtual ~IBlackJackTable() = default;
    // The deck comes to the place where it waits for a tap, and goes back when the cards have been dealt.
    virtual void SetDeckRootSpawnPos() = 0;
    virtual void SetDeckRootDefaultPos() = 0;
    // For each card that is dealt without a tap, counted from 0.
    virtual void PumpDeck(int cardIndex) = 0;
    // Without energy the deck tells when there is some, and the table shows where to go meanwhile.
    virtual void SetResting(bool isResting) = 0;
    // Of the deck and the bet button.
    virtual void SetTapsEnabled(bool areEnabled) = 0;
    virtual engine::Event<>& NextDeckPointerDown() = 0;
    // The popup with the new bet; while it is up, it only changes.
    virtual void ShowNextDeck(std::string bet, bool isMaxLevel) = 0;

    // The cards come in front of everything else for the large animations.
    virtual void SetCardRootPositionForAnimation() = 0;
    virtual void SetCardRootDefaultPosition() = 0;

    virtual engine::Task<> TremblingScore() = 0;
    virtual void HideScoreText() = 0;
    virtual void HideScoreTextForce() = 0;
    // Where the hand's value was.
    virtual void ShowWonEnergy(std::int64_t amount) = 0;
    // For a hand of 21.
    virtual engine::Task<> RewardTextPumpAnimation(engine::CancellationToken token) = 0;
    // To show all that pays; otherwise the bar stands at the hand's value.
    virtual void FillScoreBar(bool isWhole) = 0;
    // The marks of what the next cards could win, on the score bar.
    virtual void ResetRewardViews() = 0;
};

}
