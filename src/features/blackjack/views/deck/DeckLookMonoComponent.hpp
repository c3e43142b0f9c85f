#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IDeckViewService.hpp"
#include "features/blackjack/views/cards/BlackJackCardMaterialsProviderMonoComponent.hpp"

namespace Features::BlackJack {

// Gives the deck's cards the back of now.
class DeckLookMonoComponent final : public engine::Component {
public:
    void OnStarted() override {
        _look = _deckViewService->Look().OnValueChanged([this](const DeckLook& look) { Show(look); });
        Show(_deckViewService->Look().Value());
    }
    void OnDestroyed() override { _look = {}; }

private:
    void Show(const DeckLook& look) {
        for (const auto& card : _lowerCards)
            card->SetSprite(look.Back);
        for (const auto& card : _upperCards)
            card->SetDeckTexture(look.Back);
    }

    std::vector<engine::Ref<engine::SpriteRenderer>> _lowerCards;
    std::vector<engine::Ref<BlackJackCardMaterialsProviderMonoComponent>> _upperCards;
    engine::Subscription _look;
    engine::Inject<IDeckViewService> _deckViewService;
    BOOST_DESCRIBE_CLASS(DeckLookMonoComponent, (), (), (), (_lowerCards, _upperCards))
};

}
