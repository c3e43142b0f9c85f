#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Renderer.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/scene/World.hpp"
#include "engine/window/Window.hpp"

#include <gmock/gmock.h>

// A canvas reduced to what these tests need: it draws everything below it.
class PlainCanvas final : public engine::Drawable {
public:
    std::function<void(engine::DrawList&)> Before = [](auto&) {}, After = [](auto&) {};
    bool IsDrawnByCanvas() const override { return false; }
    void Draw(engine::DrawList& list) override {
        Before(list);
        for (engine::Drawable* part : Holder().GetAllInChildren<engine::Drawable>())
            if (part != this)
                list.Draw(*part);
        After(list);
    }
};

// A window of 100 by 100 pixels that nobody sees. One pixel is one unit of the canvas and a hundredth of the
// world's, and the middle is (0, 0).
class Screen : public testing::Test {
protected:
    static void SetUpTestSuite() {
        setenv("SDL_VIDEODRIVER", "offscreen", 0);
        window = std::make_unique<engine::Window>("Test", engine::Vector2Int{100, 100});
        renderer = std::make_unique<engine::Renderer>();
    }
    static void TearDownTestSuite() {
        renderer.reset();
        window.reset();
    }

    Screen() {
        Eye.SetScreenSize({100, 100});
        Eye.SetOrthographicSize(0.5f);
        Eye.GetTransform().SetLocalPosition({0, 0, -100});
        CanvasObject.GetTransform().SetLocalScale(engine::Vector3::All(0.01f));
    }

    engine::SceneObject& Add(engine::Vector3 place = {}) {
        engine::SceneObject& object = TheWorld->Create("Object", TheWorld->Root());
        object.GetTransform().SetLocalPosition(place);
        return object;
    }
    engine::SceneObject& AddRect(engine::Vector2 place, engine::Vector2 size) {
        engine::SceneObject& object = TheWorld->CreateRect("Part", CanvasObject);
        object.Rect()->SetAnchoredPosition(place);
        object.Rect()->SetSize(size);
        return object;
    }
    engine::Image& AddImage(engine::Vector2 place, engine::Vector2 size, engine::Color color) {
        auto& image = AddRect(place, size).AddComponent<engine::Image>();
        image.SetSprite(Plain);
        image.SetColor(color);
        return image;
    }
    engine::SpriteRenderer& Paint(engine::SceneObject& object, engine::Color color) {
        auto& picture = object.AddComponent<engine::SpriteRenderer>();
        picture.SetSprite(Plain);
        picture.SetColor(color);
        return picture;
    }
    void DrawFrame() { renderer->DrawWorld(*TheWorld, Eye); }
    // "#rrggbb" at a place as the canvas counts.
    std::string At(int x, int y) const {
        const auto pixel = window->PixelAt({50 + x, 49 - y});
        return engine::Color{pixel[0] / 255.0f, pixel[1] / 255.0f, pixel[2] / 255.0f, 1}.Text();
    }

    static inline std::unique_ptr<engine::Window> window;
    static inline std::unique_ptr<engine::Renderer> renderer;
    const engine::SpriteHandle Plain = engine::Sprites::Get("ui/white");
    engine::FrameLoop Loop;
    engine::Share<engine::World> TheWorld = engine::Make<engine::World>(Loop);
    engine::Camera& Eye = Add().AddComponent<engine::Camera>();
    engine::SceneObject& CanvasObject = TheWorld->CreateRect("Canvas", TheWorld->Root());
    PlainCanvas& Canvas = CanvasObject.AddComponent<PlainCanvas>();
};

inline constexpr engine::Color Red{1, 0, 0, 1}, Green{0, 1, 0, 1}, Blue{0, 0, 1, 1};
