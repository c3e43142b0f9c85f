#include "features/blackjack/views/deck/BlackJackGameDeckCounterViewChangerMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;

void BlackJackGameDeckCounterViewChangerMonoComponent::OnStarted() {
    _subscriptions += _energyService->Energy().OnValueChanged([this](const auto&) { UpdateDeckHeight(); });
    UpdateDeckHeight();
}

void BlackJackGameDeckCounterViewChangerMonoComponent::OnDestroyed() {
    _heightTween.Kill();
    _subscriptions.Clear();
}

float BlackJackGameDeckCounterViewChangerMonoComponent::GetOffset() const {
    const float share = float(_energyService->Energy().Value()) / float(_dataService->GetCardsCountInDeck());
    return std::clamp(share * (_startOffset - _maxOffset) + _maxOffset, _maxOffset, _startOffset);
}

void BlackJackGameDeckCounterViewChangerMonoComponent::UpdateDeckHeight() {
    _heightTween.Kill();
    _heightTween = Change<float>([this] { return _root->LocalPosition().y; },
                                 [this](const float& y) { SetHeight(y); }, GetOffset(), 0.1)
                       .SetId("GameDeckCounterViewChanger")
                       .LinkTo(Holder());
}

void BlackJackGameDeckCounterViewChangerMonoComponent::UpdateViewForce() {
    _heightTween.Kill();
    SetHeight(GetOffset());
}

void BlackJackGameDeckCounterViewChangerMonoComponent::SetViewToLower() {
    _heightTween.Kill();
    SetHeight(_maxOffset);
}

void BlackJackGameDeckCounterViewChangerMonoComponent::SetHeight(float y) {
    const auto place = [](Transform& card, float height) {
        card.SetLocalPosition({card.LocalPosition().x, height, card.LocalPosition().z});
    };
    place(*_root, y);
    for (std::size_t index = 0; index < _lowerCards.size(); ++index)
        place(*_lowerCards[index], _maxOffset + (y - _maxOffset) * float(index) / float(_lowerCards.size()));
}

}
