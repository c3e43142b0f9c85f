#pragma once

#include "engine/scopes/Inject.hpp"
#include "presentation/flights/PooledFlights.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Presentation {

// Event cards that fly from the dealt cards to the Event Bar, while it runs.
class EventCardFlyingEffect final : public engine::Object {
public:
    EventCardFlyingEffect(engine::TemplateHandle card, engine::SceneObject& root,
                          engine::SpriteHandle miniIcon)
        : _cards(engine::Make<PooledFlights>(std::move(card), root, std::move(miniIcon))) {}

    // Calls back when the card has arrived.
    engine::Task<> PlayMoveToPanel(engine::Vector3 from, engine::Vector3 to, float duration,
                                   std::function<void()> onComplete, engine::CancellationToken token);
    void RemoveAll() { _cards->ReleaseAll(); }
    bool IsPlaying() const { return _cards->IsPlaying(); }

private:
    engine::Inject<ISoundsService> _soundsService;
    engine::Share<PooledFlights> _cards;
};

}
