#pragma once

#include "engine/drawing/Camera.hpp"
#include "engine/drawing/Graphic.hpp"

#include <functional>

namespace engine {

class CanvasGroup;
class ClipMask;

// Draws the rectangles below it, each over its parent and its earlier siblings. The outermost canvas fills
// what the camera shows: at least 1080 x 1920 units, more where the screen is taller or wider.
class Canvas final : public Drawable {
public:
    static constexpr Vector2 ReferenceSize{1080, 1920};

    Canvas() : Drawable(DrawnBy::Renderer) {}

    void SetCamera(Ref<Camera> camera);
    const Ref<Camera>& GetCamera() const { return _camera; }
    // A canvas inside another one is drawn with it, unless it sorts itself among all canvases by its own
    // order.
    bool SortsItself() const { return _sortsItself || !IsNested(); }

    void Draw(DrawList& list) override;
    bool IsDrawnByCanvas() const override { return !SortsItself(); }
    bool IsHiddenWhenBroken() const override { return false; }
    void OnUpdate() override;

    // The parts at a place that take taps, the uppermost first. The function turns the place into an object's
    // own space.
    using ToLocal = std::function<Vector2(const Transform&)>;
    std::vector<Graphic*> FindAllAt(const ToLocal& toLocal);

private:
    // The way through the objects below, kept until anything in the scene's structure changes.
    struct Step {
        enum class Kinds { Draw, BeginGroup, EndGroup, BeginClip, EndClip };
        Kinds Kind;
        Component* Part;
    };
    bool IsNested() const;
    void FitToCamera();
    const std::vector<Step>& Steps();
    void Collect(SceneObject& object);

    Ref<Camera> _camera;
    bool _sortsItself = false;
    std::vector<Step> _steps;
    std::uint64_t _stepsVersion = 0;

    BOOST_DESCRIBE_CLASS(Canvas, (Drawable), (), (), (_camera, _sortsItself))
};

}
