#include "engine/host/Session.hpp"

namespace engine {

Session::Session(std::string name)
    : _scope(Scope::OpenRoot(std::move(name))),
      _world(Make<World>(_loop, &*_scope)),
      _input(Make<Input>(*_world, Ref<Camera>())) {
    _scope->BindInstance(*_world);
    _scope->BindInstance(*_input);
    _scope->BindInstance(*this);
}

Session::~Session() {
    _loop.Close();
    _scope.Close();
    _world = nullptr;
}

void Session::SetCamera(Ref<Camera> camera) {
    if (_camera && camera)
        camera->SetScreenSize(_camera->ScreenSize());
    _camera = std::move(camera);
    _input->SetCamera(_camera);
}

}
