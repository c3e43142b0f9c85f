#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/views/cards/BlackJackCardMaterialsProviderMonoComponent.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "features/progression/IKingdomAdvancementEventService.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::BlackJack {

// Shows the sign on the deck's cards as soon as the player may raise the bet.
class BlackJackCardDeckViewObserverMonoComponent final : public engine::Component {
public:
    void OnStarted() override {
        _subscriptions += _kingdomAdvancementEventService->OnCardClaimed().Subscribe([this](const auto&) {
            if (_kingdomAdvancementContentOpener->IsContentOpened(
                    Progression::KingdomAdvancementCardType::Bet))
                Get<Foundation::Actor>()
                    ->ResolveMonoComponent<BlackJackCardMaterialsProviderMonoComponent>()
                    ->SetFadeAutoTexture(1);
        });
    }
    void OnDestroyed() override { _subscriptions.Clear(); }

private:
    engine::Subscriptions _subscriptions;
    engine::Inject<Progression::IKingdomAdvancementEventService> _kingdomAdvancementEventService;
    engine::Inject<Progression::IKingdomAdvancementContentOpener> _kingdomAdvancementContentOpener;
};

}
