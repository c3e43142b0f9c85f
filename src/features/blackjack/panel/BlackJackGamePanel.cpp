#include "features/blackjack/panel/BlackJackGamePanel.hpp"

#include <stdexcept>

namespace Features::BlackJack {

using GlobalEvents::ContentType;

void BlackJackGamePanel::SortButton(ButtonLocation location, ContentType contentType,
                                    engine::SceneObject& button) {
    if (location == ButtonLocation::LeftDynamicPanel)
        _leftButtons->AddButton(contentType, button);
    if (location == ButtonLocation::RightDynamicPanel)
        _rightButtons->AddButton(contentType, button);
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
