#pragma once

#include "boot/camera/ICameraService.hpp"
#include "engine/animation/Tween.hpp"
#include "engine/host/Display.hpp"
#include "engine/scene/World.hpp"
#include "engine/scopes/Scope.hpp"
#include "engine/tasks/Pace.hpp"
#include "presentation/InstallPresentation.hpp"
#include "presentation/canvas/IEffectsCanvas.hpp"
#include "savesystem/PlayerSaveLoadService.hpp"
#include "support/LogCapture.hpp"

#include <gtest/gtest.h>

// The player's object, without a server.
class PlayerSaveDouble final : public SaveSystem::IPlayerSaveLoadService {
public:
    SaveSystem::PlayerGlobalSaveData Stored;
    int Saves = 0;

    engine::Task<> Save() override {
        ++Saves;
        RewriteExistSaveData();
        co_return;
    }
    void SaveInBatch() override {}
    void Load() override { Load(*_owner.Reader); }
    void Load(SaveSystem::ISaveReader<SaveSystem::PlayerGlobalSaveData>& reader) override {
        reader.ReadSave(&Stored);
    }
    engine::Task<> Clear() override { return {}; }
    engine::Task<> InitializeAndLoad() override { return {}; }
    void RewriteExistSaveData() override { _owner.Writer->WriteSave(Stored); }
    // The last one owns all fields.
    void Own(auto& subject) { _registration = Register(subject); }

private:
    engine::Subscription AddOwner(SaveSystem::FieldsOwner<SaveSystem::PlayerGlobalSaveData> owner) override {
        _owner = owner;
        return {};
    }
    SaveSystem::FieldsOwner<SaveSystem::PlayerGlobalSaveData> _owner;
    engine::Subscription _registration;
};

class CameraDouble final : public Boot::ICameraService {
public:
    explicit CameraDouble(engine::World& world) {
        engine::SceneObject& eye = world.Create("Camera", world.Root());
        eye.GetTransform().SetLocalPosition({0, 0, -100});
        _camera = eye.AddComponent<engine::Camera>();
    }
    const engine::Ref<engine::Camera>& MainCamera() const override { return _camera; }
    engine::Task<> Initialize(engine::CancellationToken) override { return {}; }
    void SetCameraPosition(engine::Vector3) override {}
    void Reset() override {}
    void ResetPosition() override {}
    void SetCameraSizeForMap() override {}
    void SetOrthographicCamera(float) override {}

private:
    engine::Ref<engine::Camera> _camera;
};

class CanvasDouble final : public Presentation::IEffectsCanvas {
public:
    explicit CanvasDouble(engine::World& world) : _root(world.CreateRect("UIRoot", world.Root())) {
        _root->Rect()->SetSize({1080, 1920});
        _root->GetTransform().SetLocalScale(engine::Vector3::All(0.01f));
    }
    engine::SceneObject& UIRoot() const override { return *_root; }

private:
    engine::Ref<engine::SceneObject> _root;
};

// What every service of this area leans on.
class PresentationTest : public testing::Test {
protected:
    PresentationTest() {
        Scope->BindInstance(*World);
        Scope->BindInstance<SaveSystem::IPlayerSaveLoadService>(PlayerSave);
        Scope->BindInstance<Boot::ICameraService>(Camera);
        Scope->BindInstance<Presentation::IEffectsCanvas>(Canvas);
        Presentation::InstallPresentation(*Scope);
    }

    static void SetUpTestSuite() {
        engine::AddEngineComponents();
        Presentation::AddPresentationComponents();
    }

    template <class T>
    T& Get() {
        return Scope->Get<T>();
    }
    engine::RectTransform& Place(std::string name, engine::Vector2 position) {
        engine::SceneObject& place = World->CreateRect(std::move(name), Canvas.UIRoot());
        place.Rect()->SetAnchoredPosition(position);
        return *place.Rect();
    }

    LogCapture Log;
    engine::FrameLoop Loop;
    engine::OpenScope Scope = engine::Scope::OpenRoot("Test");
    engine::Share<engine::World> World = engine::Make<engine::World>(Loop, &*Scope);
    CameraDouble Camera{*World};
    CanvasDouble Canvas{*World};
    PlayerSaveDouble PlayerSave;
};
