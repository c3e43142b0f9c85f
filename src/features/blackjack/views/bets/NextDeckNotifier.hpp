#pragma once

#include "engine/config/Config.hpp"
#include "engine/drawing/Sprite.hpp"
#include "engine/math/Color.hpp"
#include "engine/templates/Templates.hpp"
#include "features/blackjack/decks/DeckLevelsService.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::BlackJack {

struct NextDeckPopUpViewConfig {
    static constexpr const char* FileName = "blackjack/views/NextDeckPopUp";

    engine::TemplateHandle NextDeckNotifyPrefab;
};
BOOST_DESCRIBE_STRUCT(NextDeckPopUpViewConfig, (), (NextDeckNotifyPrefab))

// A bet as the player sees it.
struct NextDeckLook {
    std::string Text;
    engine::SpriteHandle Sprite;
    engine::Color TextColor;
};

// Announces the bet that the player has just chosen. Presses that follow each other quickly share one popup,
// which goes a moment after the last of them.
class NextDeckNotifier final : public engine::Object {
public:
    explicit NextDeckNotifier(engine::Scope* container) : _container(container) {}

    engine::Task<> Show(NextDeckLook bet, engine::Ref<engine::SceneObject> point);
    // In the table's colours, for a game with bets of its own.
    engine::Task<> Show(std::string bet, bool isMax, engine::Ref<engine::SceneObject> point);

private:
    static constexpr float ShownSeconds = 0.7f;

    void Update(const NextDeckLook& bet);
    engine::Task<> Wait();
    engine::Task<> Hide();

    engine::Config<NextDeckPopUpViewConfig> _config;
    engine::Config<DecksLevelsConfig> _looks;
    engine::Scope* _container;
    // None while nothing is announced; a popup that goes is no longer this one.
    engine::Ref<Foundation::Actor> _nextDeckNotifyActor;
    double _timer = 0;
};

}
