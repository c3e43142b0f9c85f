#include "features/blackjack/panel/BlackJackGamePanel.hpp"

namespace Features::BlackJack {

using GlobalEvents::ContentType;

void BlackJackGamePanel::SortButton(ContentType contentType, engine::SceneObject& button) {
    const bool isOffer =
        contentType >= ContentType::OfferPack && contentType <= ContentType::OfferStarterPack;
    (isOffer ? _leftButtons : _rightButtons)->AddButton(contentType, button);
}

}
