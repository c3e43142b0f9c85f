#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "foundation/values/GameSpeedProxy.hpp"

namespace Ui {

// Tells in a bonus mode by how much the player's bet multiplies what he wins; hidden for the plain bet.
class MultiplierFromDeckLevelViewMonoComponent final : public engine::Component {
public:
    void OnStarted() override;
    void OnDestroyed() override { _changes = {}; }
    void SetMultiplier(float multiplier);

private:
    void OnMultiplierChanged();

    engine::Ref<engine::Text> _text;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Subscription _changes;

    BOOST_DESCRIBE_CLASS(MultiplierFromDeckLevelViewMonoComponent, (), (), (), (_text))
};

// Lets that badge jump onto the reward that it multiplies.
class MultiplierFromDeckLevelAnimationMonoComponent final : public engine::Component {
public:
    engine::Task<> Jump();

private:
    engine::Ref<engine::Transform> _root, _target;
    engine::Inject<Foundation::GameSpeedProxy> _gameSpeedProxy;

    BOOST_DESCRIBE_CLASS(MultiplierFromDeckLevelAnimationMonoComponent, (), (), (), (_root, _target))
};

}
