#pragma once

#include "features/blackjack/cards/CardData.hpp"
#include "features/blackjack/views/cards/BlackJackCardMaterialsProviderMonoComponent.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::BlackJack {

// Gives a card the look of its colour and value.
class CardViewMonoComponent : public engine::Component {
public:
    virtual void Initialize(const CardData& cardData) = 0;
    BlackJackCardMaterialsProviderMonoComponent& CardMaterialsProviderComponent() const {
        return *Get<Foundation::Actor>()->ResolveMonoComponent<BlackJackCardMaterialsProviderMonoComponent>();
    }
    void DisableCardIcon() { CardMaterialsProviderComponent().SetFadeIcon(0); }
};

}
