#include "features/shop/panel/ShopProductCardView.hpp"

#include "engine/animation/Motions.hpp"

namespace Features::Shop {

using namespace engine;

namespace {

constexpr float ribbonHeight = 56;

}

void ShopProductCardView::Initialize(ShopProductCard card) {
    _icon->SetSprite(std::move(card.Icon));
    _countText->SetText(std::move(card.Count));
    _button->SetInteractable(!card.Price.empty()); // nobody buys blindly
    _priceText->SetText(std::move(card.Price));
    _popularRoot->SetActive(card.IsPopular);
    _bestOfferRoot->SetActive(card.IsBestOffer);
    _additionalRoot->SetActive(!card.AdditionalText.empty());
    _additionalText->SetText(std::move(card.AdditionalText));
    if (card.IsPopular || card.IsBestOffer) {
        _background->SetSprite(_flaggedBackground);
        RectTransform& sticker = *_additionalRoot->Rect();
        sticker.SetAnchoredPosition(sticker.AnchoredPosition() - Vector2(0, ribbonHeight));
        PlayFlagAnimation();
    }
}

// It nods once, when the shelves have come, and glitters on.
void ShopProductCardView::PlayFlagAnimation() {
    _stars->Play();
    PunchRotation(_icon->GetTransform(), {0, 0, 9}, 0.7, 5).SetDelay(0.6).LinkTo(Holder());
}

}
