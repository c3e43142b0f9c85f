#pragma once

#include "engine/scene/SceneObject.hpp"

namespace engine {

class DrawList;

// Something that shows a picture while it runs. In the world, things are drawn in the order of their layers,
// then of their orders, then the farther first, and last as they stand in the scene. On a canvas their
// siblings' order counts.
class Drawable : public Component {
public:
    ~Drawable() override;

    int Layer() const { return _layer; }
    void SetLayer(int layer) { _layer = layer; }
    int Order() const { return _order; }
    void SetOrder(int order) { _order = order; }

    virtual void Draw(DrawList& list) = 0;
    // What has a rectangle is drawn by the canvas above it. A canvas itself says no here.
    virtual bool IsDrawnByCanvas() const { return Holder().Rect() != nullptr; }

    // What shows nothing itself stays when it can't be drawn: the next time the fault may be gone.
    virtual bool IsHiddenWhenBroken() const { return true; }
    // Whether the masks above it cut it.
    virtual bool IsMaskable() const { return true; }

    // All that the renderer may have to draw, in no order.
    static const std::vector<Drawable*>& All();

protected:
    enum class DrawnBy { Renderer, Canvas };
    explicit Drawable(DrawnBy drawnBy = DrawnBy::Renderer);

private:
    static constexpr std::size_t NoPlace = SIZE_MAX;
    std::size_t _place = NoPlace; // in the list of all
    int _layer = 0;
    int _order = 0;

    BOOST_DESCRIBE_CLASS(Drawable, (), (), (), (_layer, _order))
};

}
