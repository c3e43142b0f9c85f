#pragma once

#include "engine/math/Vector.hpp"

namespace Features::BlackJack {

// What the hand shows on the deck: _deckViewService->DeckView()->ResolveMonoComponent<IDeckView>()
class IDeckView {
public:
    virtual ~IDeckView() = default;
    // For a card that auto-roll draws, by its place in that draw; the first one pumps more.
    virtual void AutoRollPumpDeck(int pumpNum) = 0;
    // In front of the cards while the player can tap it, and behind them while they are dealt.
    virtual void SetDeckRootSpawnPos() = 0;
    virtual void SetDeckRootDefaultPos() = 0;
    // Makes the pile as high as the energy allows, at once.
    virtual void UpdateViewForce() = 0;
    // Where the dealt cards leave the pile, in the world.
    virtual engine::Vector3 SpawnPosition() const = 0;
    // Whether taps reach the deck.
    virtual void SetTapsEnabled(bool areEnabled) = 0;
};

}
