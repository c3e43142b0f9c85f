#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/tasks/Task.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/autobattle/battle/AutoBattleCards.hpp"
#include "foundation/scene/Actor.hpp"

#include <map>

namespace Features::AutoBattle {

struct AutoBattleCardLook {
    engine::SpriteHandle Icon;
    engine::Color Light;
    float Width = 200; // of the icon
};
BOOST_DESCRIBE_STRUCT(AutoBattleCardLook, (), (Icon, Light, Width))

// A dealt card.
class AutoBattleCardView final : public Foundation::Actor {
public:
    AutoBattleCardType Type() const { return _type; }
    // Face down, on the deck.
    void Initialize(AutoBattleCardType type);
    // Turns over on its way and comes to lie in its slot.
    engine::Task<> FlyTo(engine::Vector3 place, engine::CancellationToken token);
    // A sword flies into the monsters.
    engine::Task<> Strike(engine::Vector3 place, double delay, engine::CancellationToken token);
    engine::Task<> Fade();
    // Makes way for what three equal cards bring.
    engine::Task<> TurnAway();

private:
    engine::Ref<engine::SceneObject> _back, _face;
    engine::Ref<engine::Image> _icon, _light;
    engine::Ref<engine::CanvasGroup> _group;
    std::map<AutoBattleCardType, AutoBattleCardLook> _looks;
    AutoBattleCardType _type{};
    BOOST_DESCRIBE_CLASS(AutoBattleCardView, (), (), (), (_back, _face, _icon, _light, _group, _looks))
};

}
