#pragma once

#include "engine/scene/World.hpp"
#include "engine/scopes/Scope.hpp"
#include "foundation/values/GameSpeedProxy.hpp"
#include "savesystem/player/PlayerSaveLoadService.hpp"
#include "support/LogCapture.hpp"
#include "tools/api/IGameSimulatorService.hpp"

#include <gtest/gtest.h>

// The player's object, without a server.
class PlayerSaveDouble final : public SaveSystem::IPlayerSaveLoadService {
public:
    SaveSystem::PlayerGlobalSaveData Stored;
    int Saves = 0;

    void Register(engine::Object& subject) override { _subject = &subject; }
    void Unregister(engine::Object&) override { _subject = nullptr; }
    engine::Task<> Save() override {
        ++Saves;
        RewriteExistSaveData();
        co_return;
    }
    void Load() override { Load(*_subject); }
    void Load(engine::Object& subject) override {
        dynamic_cast<SaveSystem::ISaveReader<SaveSystem::PlayerGlobalSaveData>&>(subject).ReadSave(&Stored);
    }
    engine::Task<> Clear() override { return {}; }
    engine::Task<> InitializeAndLoad() override { return {}; }
    void RewriteExistSaveData() override {
        dynamic_cast<SaveSystem::ISaveWriter<SaveSystem::PlayerGlobalSaveData>&>(*_subject).WriteSave(Stored);
    }

private:
    engine::Object* _subject = nullptr;
};

class SimulatorDouble final : public Tools::IGameSimulatorService {
public:
    Foundation::NotifiedProperty<bool>& IsSimulation() override { return _isSimulation; }

private:
    Foundation::NotifiedProperty<bool> _isSimulation{false};
};

// What every service of this area leans on.
class PresentationTest : public testing::Test {
protected:
    PresentationTest() {
        Scope->BindInstance(*World);
        Scope->BindInstance<SaveSystem::IPlayerSaveLoadService>(PlayerSave);
        Scope->BindInstance<Tools::IGameSimulatorService>(Simulator);
        Scope->Bind<Foundation::GameSpeedProxy>();
    }

    LogCapture Log;
    engine::FrameLoop Loop;
    engine::OpenScope Scope = engine::Scope::OpenRoot("Test");
    engine::Share<engine::World> World = engine::Make<engine::World>(Loop, &*Scope);
    PlayerSaveDouble PlayerSave;
    SimulatorDouble Simulator;
};
