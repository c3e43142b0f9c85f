#pragma once

#include "boot/modes/SceneService.hpp"
#include "engine/config/Config.hpp"
#include "engine/scene/World.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/templates/Templates.hpp"
#include "features/blackjack/ICardsFactory.hpp"
#include "features/blackjack/IDeckViewService.hpp"
#include "features/blackjack/IEventCardsBuilder.hpp"
#include "features/blackjack/views/cards/CardView.hpp"
#include "features/blackjack/views/scene/BlackJackGameSceneComponentsProvider.hpp"
#include "foundation/scene/ObjectPool.hpp"

namespace Features::BlackJack {

struct CardsFactoryConfig {
    static constexpr const char* FileName = "blackjack/views/CardsFactory";

    engine::TemplateHandle SingleCardPrefab;
};
BOOST_DESCRIBE_STRUCT(CardsFactoryConfig, (), (SingleCardPrefab))

class CardsFactory final : public engine::Object, public ICardsFactory {
public:
    // The cards are there at once, for boosters that gild them before the first hand.
    explicit CardsFactory(engine::Scope* container);

    engine::Ref<Foundation::Actor> Spawn(const CardData& cardData, engine::SceneObject& root) override;
    void AddEventBuilder(engine::Ref<IEventCardsBuilder> builder) override {
        _eventBuilder = std::move(builder);
    }
    void RemoveEventBuilder() override { _eventBuilder = nullptr; }
    std::vector<engine::Ref<Foundation::Actor>> GetCardViews() const override;

private:
    engine::Config<CardsFactoryConfig> _config;
    engine::Inject<Boot::ISceneService<BlackJackGameSceneComponentsProvider>> _sceneService;
    engine::Inject<IDeckViewService> _deckViewService;
    Foundation::ObjectPool<CardView> _cardPool;
    engine::Ref<IEventCardsBuilder> _eventBuilder;
};

}
