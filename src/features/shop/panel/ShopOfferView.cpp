#include "features/shop/panel/ShopOfferView.hpp"

namespace Features::Shop {

using namespace engine;

void ShopOfferView::Initialize(SpriteHandle background, std::string price) {
    _background->SetSprite(std::move(background));
    _priceText->SetText(price.empty() ? "Free" : std::move(price));
}

void ShopOfferView::Follow(Foundation::DateTimeCounter& counter) {
    _dateTimeCounterView->Initialize(counter);
    _noActiveDateTimeCounterView->Initialize(counter);
}

void ShopOfferView::ShowAvailable(std::string text, bool isAvailable) {
    _availableText->SetText(std::move(text));
    _buyButton->SetInteractable(isAvailable);
    _activeRoot->SetActive(isAvailable);
    _noActiveRoot->SetActive(!isAvailable);
}

}
