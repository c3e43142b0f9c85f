#include "features/blackjack/views/cards/CardViewMonoComponent.hpp"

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

void AutoBattleCardViewMonoComponent::Initialize(const CardData& cardData) {
    const CardPictures pictures = CardPictures::Of(cardData);
    auto& provider = CardMaterialsProviderComponent();
    provider.SetCardBackground(pictures.Background);
    provider.SetIcon(pictures.Icon);
    provider.SetFadeIcon(1);
}

}
