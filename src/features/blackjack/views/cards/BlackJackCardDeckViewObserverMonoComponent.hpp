#pragma once

#include "features/blackjack/views/cards/BlackJackCardMaterialsProviderMonoComponent.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "features/progression/IKingdomAdvancementEventService.hpp"

namespace Features::BlackJack {

// Gives a card its hold sign when the player wins bets.
class BlackJackCardDeckViewObserverMonoComponent final : public engine::Component {
public:
    void OnStarted() override {
        _claims = _kingdomAdvancementEventService->OnCardClaimed().Subscribe(
            [this](const auto&) { OnCardClaimed(); });
    }

private:
    void OnCardClaimed() {
        if (_kingdomAdvancementContentOpener->IsContentOpened(Progression::KingdomAdvancementCardType::Bet))
            _actor->SetFadeAutoTexture(1);
    }

    engine::Ref<BlackJackCardMaterialsProviderMonoComponent> _actor;
    engine::Subscription _claims;
    engine::Inject<Progression::IKingdomAdvancementEventService> _kingdomAdvancementEventService;
    engine::Inject<Progression::IKingdomAdvancementContentOpener> _kingdomAdvancementContentOpener;
    BOOST_DESCRIBE_CLASS(BlackJackCardDeckViewObserverMonoComponent, (), (), (), (_actor))
};

}
