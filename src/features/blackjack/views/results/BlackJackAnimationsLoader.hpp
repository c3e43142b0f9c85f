#pragma once

#include "boot/modes/SceneService.hpp"
#include "engine/animation/ClipPlayer.hpp"
#include "engine/config/Config.hpp"
#include "engine/templates/Templates.hpp"
#include "features/blackjack/views/scene/BlackJackGameSceneComponentsProvider.hpp"
#include "rewards/kinds/GameModeType.hpp"

namespace Features::BlackJack {

struct BlackJackAnimationsConfig {
    static constexpr const char* FileName = "blackjack/views/Animations";

    std::map<BlackJackAnimationName, engine::TemplateHandle> Animations;
};
BOOST_DESCRIBE_STRUCT(BlackJackAnimationsConfig, (), (Animations))

// Has the large animations ready, each hidden at its place.
class BlackJackAnimationsLoader final : public engine::Object {
public:
    explicit BlackJackAnimationsLoader(engine::Scope* container) : _container(container) {}

    // Once.
    engine::Task<> WarmUp(engine::CancellationToken token);
    // An error for one that was not loaded. Its object plays when it is switched on.
    engine::ClipPlayer& GetAnimation(BlackJackAnimationName name) const { return *_animations.at(name); }
    // What announces the game that a pair has won.
    engine::ClipPlayer& GetTitle(Rewards::GameModeType game) const { return *_titles.at(game); }

private:
    engine::ClipPlayer& Ready(const engine::TemplateHandle& animation, engine::SceneObject& place) const;

    engine::Config<BlackJackAnimationsConfig> _blackJackAnimationsConfig;
    engine::Scope* _container;
    std::map<BlackJackAnimationName, engine::Ref<engine::ClipPlayer>> _animations;
    std::map<Rewards::GameModeType, engine::Ref<engine::ClipPlayer>> _titles;
    engine::Inject<Boot::ISceneService<BlackJackGameSceneComponentsProvider>> _sceneService;
};

}
