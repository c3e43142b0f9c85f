#pragma once

#include "engine/config/Config.hpp"
#include "engine/drawing/Sprite.hpp"
#include "engine/math/Color.hpp"
#include "engine/templates/Templates.hpp"
#include "foundation/scene/Actor.hpp"

namespace Presentation {

struct BetNoticeConfig {
    static constexpr const char* FileName = "presentation/BetNotice";

    engine::TemplateHandle PopUp;
    engine::SpriteHandle Sprite, MaxSprite;
    engine::Color TextColor, MaxTextColor;
};
BOOST_DESCRIBE_STRUCT(BetNoticeConfig, (), (PopUp, Sprite, MaxSprite, TextColor, MaxTextColor))

// Announces the bet that the player has just chosen, at the table and in all games with bets of their own.
// Presses that follow each other quickly share one popup, which goes a moment after the last of them.
class BetNotice final : public engine::Object {
public:
    explicit BetNotice(engine::Scope* container) : _container(container) {}

    engine::Task<> Show(std::string bet, bool isMax, engine::Ref<engine::SceneObject> point);

private:
    static constexpr float ShownSeconds = 0.7f;

    void Update(std::string bet, bool isMax);
    engine::Task<> Wait();
    engine::Task<> Hide();

    engine::Config<BetNoticeConfig> _config;
    engine::Scope* _container;
    // None while nothing is announced; a popup that goes is no longer this one.
    engine::Ref<Foundation::Actor> _popUp;
    double _timer = 0;
};

}
