#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IDeckViewService.hpp"
#include "features/blackjack/views/cards/BlackJackCardMaterialsProviderMonoComponent.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "features/progression/IKingdomAdvancementEventService.hpp"

namespace Features::BlackJack {

// The sign on the deck's top card: hold it, or it deals by itself.
class BlackJackAutoRollViewMonoComponent final : public engine::Component {
public:
    void OnStarted() override {
        _subscriptions +=
            _autoRollService->AutoRollEnabled().OnValueChanged([this](const auto&) { ShowSign(); });
        _subscriptions += _kingdomAdvancementEventService->OnCardClaimed().Subscribe(
            [this](const auto&) { OnCardReceived(); });
        ShowSign();
        OnCardReceived();
    }
    void OnDestroyed() override { _subscriptions.Clear(); }

    // Again when the deck has got another look.
    void ShowSign() {
        const DeckLook& look = _deckViewService->Look().Value();
        _cardActor->SetHoldAutoTexture(_autoRollService->AutoRollEnabled().Value() ? look.Auto : look.Hold);
    }

private:
    void OnCardReceived() {
        _cardActor->SetFadeAutoTexture(_kingdomAdvancementContentOpener->IsContentOpened(
                                           Progression::KingdomAdvancementCardType::Auto_play)
                                           ? 1
                                           : 0);
    }

    engine::Ref<BlackJackCardMaterialsProviderMonoComponent> _cardActor;
    engine::Subscriptions _subscriptions;
    engine::Inject<IAutoRollService> _autoRollService;
    engine::Inject<IDeckViewService> _deckViewService;
    engine::Inject<Progression::IKingdomAdvancementContentOpener> _kingdomAdvancementContentOpener;
    engine::Inject<Progression::IKingdomAdvancementEventService> _kingdomAdvancementEventService;
    BOOST_DESCRIBE_CLASS(BlackJackAutoRollViewMonoComponent, (), (), (), (_cardActor))
};

}
