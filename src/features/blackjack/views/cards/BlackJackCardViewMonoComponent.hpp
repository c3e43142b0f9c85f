#pragma once

#include "features/blackjack/views/cards/CardViewMonoComponent.hpp"

namespace Features::BlackJack {

class BlackJackCardViewMonoComponent final : public CardViewMonoComponent {
public:
    void Initialize(const CardData& cardData) override;
};

}
