#include "features/blackjack/views/cards/CardsFactory.hpp"

#include "features/blackjack/views/cards/CardViewMonoComponent.hpp"

namespace Features::BlackJack {

using namespace engine;

CardsFactory::CardsFactory(Scope* container) : _cardPool(_config->SingleCardPrefab, 5, container) {
    _cardPool.InitRoot(*_sceneService->GameSceneComponentsProvider().CardsRoot->Parent());
    _cardPool.WarmUp();
}

Ref<Foundation::Actor> CardsFactory::Spawn(const CardData& cardData, SceneObject& root) {
    CardView& card = _cardPool.Get(root);
    const auto look = card.ResolveMonoComponent<CardViewMonoComponent>();
    auto& layers = look->CardMaterialsProviderComponent();
    layers.ShowAllLayers();
    layers.SetGreyness(0);
    layers.SetGlow(0);
    layers.SetDeckTexture(_deckViewService->Look().Value().Back);
    look->Initialize(cardData);
    card.Holder().SetName("Card_Val=" + std::to_string(cardData.CardValue.MainValue));
    if (_eventBuilder)
        _eventBuilder->Build(card, cardData);
    return card;
}

std::vector<Ref<Foundation::Actor>> CardsFactory::GetCardViews() const {
    std::vector<Ref<Foundation::Actor>> cards;
    for (CardView* card : _cardPool.GetAll())
        cards.emplace_back(card);
    return cards;
}

}
