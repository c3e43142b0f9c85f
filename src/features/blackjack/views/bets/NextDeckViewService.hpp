#pragma once

#include "boot/modes/SceneService.hpp"
#include "features/blackjack/INextDeckViewService.hpp"
#include "features/blackjack/views/scene/BlackJackGameSceneComponentsProvider.hpp"
#include "features/blackjack/views/table/EnvironmentFactory.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "features/progression/IKingdomAdvancementEventService.hpp"

namespace Features::BlackJack {

class NextDeckViewService final : public engine::Object,
                                  public INextDeckViewService,
                                  public engine::IDisposable {
public:
    engine::Ref<Foundation::Actor> NextDeckActor() const override { return _nextDeckActor; }
    void Initialize() override {
        _nextDeckActor =
            _environmentFactory->SpawnNextDeck(*_sceneService->GameSceneComponentsProvider().NextDeckRoot);
        _cardClaims = _kingdomAdvancementEventService->OnCardClaimed().Subscribe(
            [this](const auto&) { ShowIfOpened(); });
        ShowIfOpened();
    }
    void Dispose() override { _cardClaims = {}; }

private:
    void ShowIfOpened() {
        _nextDeckActor->Holder().SetActive(
            _kingdomAdvancementContentOpener->IsContentOpened(Progression::KingdomAdvancementCardType::Bet));
    }

    engine::Ref<Foundation::Actor> _nextDeckActor;
    engine::Subscription _cardClaims;
    engine::Inject<IEnvironmentFactory> _environmentFactory;
    engine::Inject<Boot::ISceneService<BlackJackGameSceneComponentsProvider>> _sceneService;
    engine::Inject<Progression::IKingdomAdvancementContentOpener> _kingdomAdvancementContentOpener;
    engine::Inject<Progression::IKingdomAdvancementEventService> _kingdomAdvancementEventService;
};

}
