#include "features/blackjack/views/cards/AutoBattleCardViewMonoComponent.hpp"

#include "features/blackjack/views/cards/CardPictures.hpp"

namespace Features::BlackJack {

void AutoBattleCardViewMonoComponent::Initialize(const CardData& cardData) {
    const CardPictures pictures = CardPictures::Of(cardData);
    auto& provider = CardMaterialsProviderComponent();
    provider.SetCardBackground(pictures.Background);
    provider.SetIcon(pictures.Icon);
    provider.SetFadeIcon(1);
}

}
