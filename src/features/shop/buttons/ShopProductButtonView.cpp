#include "features/shop/buttons/ShopProductButtonView.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "logging/Log.hpp"

namespace Features::Shop {

using namespace engine;
using namespace Presentation;
using enum ShopButtonState;

void AddShopButtons() { ComponentTypes::Add<ShopButtonAnimationMonoComponent, ShopProductButtonView>(); }

void ShopProductButtonView::OnEnabled() {
    _taps = _button->Clicked.Subscribe([this] { AnswerTap(); });
}

void ShopProductButtonView::AnswerTap() {
    switch (_currentState) {
    case PriceLocked:
    case FreeLocked:
        return _animation->PlayLockPump();
    case Claimed:
        return _animation->PlayClaim();
    case NotInitialize:
    case Price:
    case Free:
        return;
    }
    Log::Shop::Error("No animation defined for state: {0}", int(_currentState));
}

Task<> ShopProductButtonView::Open(ShopButtonState state) {
    const bool wasShown = std::exchange(_currentState, state) != NotInitialize;
    if (wasShown && _lockIconRoot->IsActiveItself()) {
        _soundsService->PlayAudio(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayOfferOpenLock,
                                  SoundType::Sound);
        co_await _animation->PlayUnlock();
    }
    Show(state);
}

void ShopProductButtonView::SetClaimedState() {
    const bool wasShown = _currentState != NotInitialize;
    _mainRoot->SetActive(wasShown); // it shrinks away
    _claimedRoot->SetActive(true);
    if (!wasShown)
        return;
    _currentState = Claimed;
    _animation->PlayClaim();
}

void ShopProductButtonView::Show(ShopButtonState state) {
    _currentState = state;
    const bool isFree = state == Free || state == FreeLocked;
    const bool isUnpriced = state == Price && _priceText->GetText().empty(); // nobody buys blindly
    const bool isLocked = state == PriceLocked || state == FreeLocked || isUnpriced;
    if (isUnpriced)
        _button->SetInteractable(false);
    _button->SetMustBeRead(!isFree);
    _mainRoot->SetActive(true);
    _claimedRoot->SetActive(false);
    _priceText->Holder().SetActive(!isFree);
    _freeText->Holder().SetActive(isFree);
    _lockIconRoot->SetActive(isLocked);
    _background->SetSprite(isLocked ? _lockedSprite : _openSprite);
}

void ShopProductButtonView::SetPrice(std::string price) {
    if (!price.empty())
        _priceText->SetText(std::move(price));
}

}
