#include "features/blackjack/panel/BlackJackGamePanel.hpp"

#include <stdexcept>

namespace Features::BlackJack {

using GlobalEvents::ContentType;

void BlackJackGamePanel::SortButton(ContentType contentType, engine::SceneObject& button) {
    const bool isOffer =
        contentType >= ContentType::OfferPack && contentType <= ContentType::OfferStarterPack;
    (isOffer ? _leftButtons : _rightButtons)->AddButton(contentType, button);
}

engine::SceneObject* BlackJackGamePanel::RootOf(ButtonLocation location) const {
    switch (location) {
    case ButtonLocation::None:
        return nullptr;
    case ButtonLocation::RightDynamicPanel:
        return &DynamicButtonsRootRight();
    case ButtonLocation::LeftDynamicPanel:
        return &DynamicButtonsRootLeft();
    case ButtonLocation::Fold:
        return &FoldButtonRoot();
    case ButtonLocation::Album:
        return &CollectableButtonRoot();
    }
    throw std::out_of_range("There is no such place for a button: " + std::to_string(int(location)));
}

}
