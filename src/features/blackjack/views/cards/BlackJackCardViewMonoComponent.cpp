#include "features/blackjack/views/cards/BlackJackCardViewMonoComponent.hpp"

#include "features/blackjack/views/cards/CardPictures.hpp"

namespace Features::BlackJack {

void BlackJackCardViewMonoComponent::Initialize(const CardData& cardData) {
    const CardPictures pictures = CardPictures::Of(cardData);
    auto& provider = CardMaterialsProviderComponent();
    provider.SetCardBackground(pictures.Background);
    provider.SetIcon(pictures.Icon);
    provider.SetNumberTexture(pictures.Number);
    provider.SetFadeIcon(1);
}

}
