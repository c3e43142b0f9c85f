#pragma once

#include "boot/modes/SceneService.hpp"
#include "engine/animation/Tween.hpp"
#include "features/blackjack/ICardViewService.hpp"
#include "features/blackjack/ICardsFactory.hpp"
#include "features/blackjack/IDeckViewService.hpp"
#include "features/blackjack/views/scene/BlackJackGameSceneComponentsProvider.hpp"

namespace Features::BlackJack {

class CardViewService final : public engine::Object, public ICardViewService {
public:
    engine::Ref<Foundation::Actor> SpawnCard(const CardData& cardData) override;
    void Reset() override { _views.clear(); }
    void ReturnViewsToPool() override;
    engine::Task<> FadeAllCards(engine::CancellationToken token) override;
    bool AnyCardLies() const override;
    std::vector<engine::Ref<Foundation::Actor>> GetCardViews() const override { return _views; }
    engine::Task<> MoveCardsToFold(engine::Vector3 point, engine::CompletionSource<> firstPumpUtc,
                                   engine::CancellationToken token) override;
    // The hand is lost: the cards shake and turn grey.
    engine::Task<> TremblingCards(engine::CancellationToken token) override;

private:
    engine::Tween FoldCard(engine::Transform& card, engine::Vector3 point, double delay,
                           const engine::CompletionSource<>& landed) const;

    std::vector<engine::Ref<Foundation::Actor>> _views;
    engine::Inject<ICardsFactory> _cardsFactory;
    engine::Inject<IDeckViewService> _deckViewService;
    engine::Inject<Boot::ISceneService<BlackJackGameSceneComponentsProvider>> _sceneService;
};

}
