#pragma once

#include "engine/base/Ref.hpp"

#include <vector>

namespace Foundation {
class Actor;
}

namespace engine {
class SceneObject;
}

namespace Features::BlackJack {

struct CardData;
class IEventCardsBuilder;

// Makes the cards that lie on the table.
class ICardsFactory {
public:
    virtual ~ICardsFactory() = default;
    virtual engine::Ref<Foundation::Actor> Spawn(const CardData& cardData, engine::SceneObject& root) = 0;
    // At most one event marks cards at a time, for as long as its builder is there.
    virtual void AddEventBuilder(engine::Ref<IEventCardsBuilder> builder) = 0;
    virtual void RemoveEventBuilder() = 0;
    virtual std::vector<engine::Ref<Foundation::Actor>> GetCardViews() const = 0;
};

}
