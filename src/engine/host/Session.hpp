#pragma once

#include "engine/drawing/Camera.hpp"
#include "engine/scopes/Scope.hpp"
#include "engine/ui/Input.hpp"

namespace engine {

// One run of a game: its time, its scene, its input and its services. When it goes, everything that waits is
// cancelled and everything that was made is gone, so a game can be started again in the same program.
class Session {
public:
    explicit Session(std::string name);
    Session(const Session&) = delete;
    Session& operator=(const Session&) = delete;
    ~Session();

    FrameLoop& Loop() { return _loop; }
    World& GetWorld() { return *_world; }
    Input& GetInput() { return *_input; }
    // The scope of the whole project. It already binds World, Input and this Session.
    Scope& GetScope() { return *_scope; }

    // The one that looks at the scene; none before the game has made it. The next one looks at the same
    // screen.
    const Ref<Camera>& GetCamera() const { return _camera; }
    void SetCamera(Ref<Camera> camera);

private:
    FrameLoop _loop;
    OpenScope _scope;
    Share<World> _world;
    Share<Input> _input;
    Ref<Camera> _camera;
};

}
