#include "features/blackjack/panel/BlackJackRulesBetView.hpp"

namespace Features::BlackJack {

using namespace engine;

void BlackJackRulesBetView::Initialize(std::string multiplierText, Color outlineColor, Color underlayColor,
                                       SpriteHandle panelImageSprite) {
    _multiplierText->SetText(std::move(multiplierText));
    _multiplierText->SetOutlineColor(outlineColor);
    _multiplierText->SetShadowColor(underlayColor);
    _panelImage->SetSprite(std::move(panelImageSprite));
}

}
