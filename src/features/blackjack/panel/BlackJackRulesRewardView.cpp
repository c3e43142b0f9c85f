#include "features/blackjack/panel/BlackJackRulesRewardView.hpp"

namespace Features::BlackJack {

using namespace engine;

void BlackJackRulesRewardView::SetSprite(SpriteHandle sprite) {
    if (!_cachedSprite)
        _cachedSprite = _cardIcon->GetSprite();
    _cardIcon->SetSprite(std::move(sprite));
}

void BlackJackRulesRewardView::ResetSprite() {
    if (_cachedSprite)
        _cardIcon->SetSprite(std::exchange(_cachedSprite, nullptr));
}

}
