#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/views/cards/BlackJackCardMaterialsProviderMonoComponent.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "features/progression/IKingdomAdvancementEventService.hpp"

namespace Features::BlackJack {

// The sign on the deck's top card: hold it, or it deals by itself.
class BlackJackAutoRollViewMonoComponent final : public engine::Component {
public:
    void OnStarted() override {
        _subscriptions += _autoRollService->AutoRollEnabled().OnValueChanged(
            [this](const bool& isOn) { OnAutoRollChanged(isOn); });
        _subscriptions += _kingdomAdvancementEventService->OnCardClaimed().Subscribe(
            [this](const auto&) { OnCardReceived(); });
        OnAutoRollChanged(_autoRollService->AutoRollEnabled().Value());
        OnCardReceived();
    }
    void OnDestroyed() override { _subscriptions.Clear(); }

private:
    void OnAutoRollChanged(bool isOn) { _cardActor->SetHoldAutoTexture(isOn ? _auto : _hold); }
    void OnCardReceived() {
        _cardActor->SetFadeAutoTexture(_kingdomAdvancementContentOpener->IsContentOpened(
                                           Progression::KingdomAdvancementCardType::Auto_play)
                                           ? 1
                                           : 0);
    }

    engine::Ref<BlackJackCardMaterialsProviderMonoComponent> _cardActor;
    engine::SpriteHandle _auto, _hold;
    engine::Subscriptions _subscriptions;
    engine::Inject<IAutoRollService> _autoRollService;
    engine::Inject<Progression::IKingdomAdvancementContentOpener> _kingdomAdvancementContentOpener;
    engine::Inject<Progression::IKingdomAdvancementEventService> _kingdomAdvancementEventService;
    BOOST_DESCRIBE_CLASS(BlackJackAutoRollViewMonoComponent, (), (), (), (_cardActor, _auto, _hold))
};

}
