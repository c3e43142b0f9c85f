#pragma once

#include "engine/animation/ClipPlayer.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/tasks/Task.hpp"
#include "foundation/values/GameSpeedProxy.hpp"
#include "tools/api/IGameSimulatorService.hpp"

namespace Ui {

// The cover behind which one game mode makes way for the next.
class LoadingScreen final : public engine::Component {
public:
    engine::Task<> FastShow() { return WaitAnimation(_fastShowClip); }
    engine::Task<> FastHide() { return WaitAnimation(_fastHideClip); }
    engine::Task<> LoopShow() { return WaitAnimation(_loopShow); }

private:
    // The clip follows the game's speed, the wait keeps its length.
    engine::Task<> WaitAnimation(engine::ClipHandle clip);

    engine::Inject<Foundation::GameSpeedProxy> _gameSpeedProxy;
    engine::Inject<Tools::IGameSimulatorService> _gameSimulatorService;
    engine::Ref<engine::ClipPlayer> _animation;
    engine::ClipHandle _fastShowClip, _fastHideClip, _loopShow;

    BOOST_DESCRIBE_CLASS(LoadingScreen, (), (), (), (_animation, _fastShowClip, _fastHideClip, _loopShow))
};

class ILoadingScreen {
public:
    virtual ~ILoadingScreen() = default;
    virtual engine::Task<> FastShow() = 0;
    virtual engine::Task<> FastHide() = 0;
    virtual void Init(LoadingScreen& loadingScreen) = 0;
};

}
