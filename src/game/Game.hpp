#pragma once

#include "backend/MemoryTransport.hpp"
#include "boot/flow/IGameRestart.hpp"
#include "driver/IDrivenGame.hpp"
#include "engine/host/Session.hpp"

#include <functional>
#include <memory>

namespace Cardkeep {

// The running game, from its first scene on. It can be started again in the same program.
class Game final : public Driving::IDrivenGame, public Boot::IGameRestart {
public:
    // Binds the way to the server.
    using Connect = std::function<void(engine::Scope& scope)>;

    explicit Game(Connect connect);

    engine::Session& Running();
    // Lets the last saves reach the server, if their player is still there.
    void Close();

    engine::World& GetWorld() override { return Running().GetWorld(); }
    engine::Input& GetInput() override { return Running().GetInput(); }
    engine::Camera& GetCamera() override { return *Running().GetCamera(); }
    void SaveScreenshot(const std::filesystem::path& path) override { TakeScreenshot(Running(), path); }
    void Restart(bool isKilled) override;
    void Restart() override { _isRestartWanted = true; }
    void RestartWithoutSaving() override { _isRestartWanted = _isPlayerGone = true; }

    std::function<void(engine::Session& session, const std::filesystem::path& path)> TakeScreenshot;
    // Lets the time of one frame pass while the game says goodbye. None in virtual time.
    std::function<void()> WaitForFrame;

private:
    void Start();

    Connect _connect;
    std::unique_ptr<engine::Session> _session;
    bool _isRestartWanted = false;
    bool _isPlayerGone = false;
};

}
