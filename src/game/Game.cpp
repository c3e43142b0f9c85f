#include "game/Game.hpp"

#include "backend/NakamaPoolRequests.hpp"
#include "engine/drawing/Camera.hpp"
#include "engine/templates/Templates.hpp"
#include "game/ProjectInstaller.hpp"

namespace Cardkeep {

using namespace engine;

namespace {

constexpr double longestGoodbye = 3;

}

Game::Game(Connect connect) : _connect(std::move(connect)) { Start(); }

Session& Game::Running() {
    if (std::exchange(_isRestartWanted, false))
        Restart(false);
    return *_session;
}

void Game::Start() {
    _isPlayerGone = false;
    _session = std::make_unique<Session>("Project");
    Scope& scope = _session->GetScope();
    _connect(scope);
    InstallProject(scope);
    scope.BindInstance<Boot::IGameRestart>(*this);
    SceneObject& firstScene =
        TemplateHandle("scenes/Bootstrap").Instantiate(_session->GetWorld().Root(), &scope);
    _session->SetCamera(firstScene.GetInChildren<Camera>());
}

void Game::Close() {
    if (!_session)
        return;
    const auto& requests = _session->GetScope().Get<BackEnd::NakamaPoolRequests>();
    for (double waited = 0; !_isPlayerGone && !requests.IsEmpty() && waited < longestGoodbye;
         waited += FrameLoop::UsualFrame) {
        if (WaitForFrame)
            WaitForFrame();
        _session->Loop().RunFrame();
    }
    _session = nullptr;
}

void Game::Restart(bool isKilled) {
    if (!isKilled)
        Close();
    _session = nullptr;
    Start();
}

}
