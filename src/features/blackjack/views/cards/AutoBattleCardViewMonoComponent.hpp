#pragma once

#include "features/blackjack/views/cards/CardViewMonoComponent.hpp"

namespace Features::BlackJack {

// Its cards have no number.
class AutoBattleCardViewMonoComponent final : public CardViewMonoComponent {
public:
    void Initialize(const CardData& cardData) override;
};

}
