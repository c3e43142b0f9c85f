#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/ScrollView.hpp"

#include <vector>

namespace Ui {

// What a long list needs to know without knowing what it shows: it keeps a handful of views alive and moves
// them from cell to cell as the list scrolls.
class SimpleScrollBase : public engine::Component,
                         public engine::IPointerDownHandler,
                         public engine::IDragHandler,
                         public engine::IEndDragHandler {
public:
    void OnCreated() override;
    void OnEnabled() override;
    void OnDisabled() override;

    bool IsScrollable() const { return !_views.empty(); }
    bool IsEndDrag() const { return _isEndDrag; }
    // A vertical list brings the cell and the one before it below its middle, a horizontal one brings it to
    // its beginning.
    void ScrollToCell(int index, bool isAnimated, double animationSeconds = 0.5);
    // Fills all views that show something again.
    virtual void UpdateItems();
    void Clear();
    // Where each record has its cell in the content.
    std::vector<engine::Vector2> Anchors() const;

    void OnPointerDown(const engine::PointerEvent& event) override;
    void OnDrag(const engine::PointerEvent&) override { _isEndDrag = false; }
    bool CanBeDragged() const override { return _scrollRect && _scrollRect->CanBeDragged(); }
    void OnEndDrag(const engine::PointerEvent& event) override;

protected:
    void Build(int count, int index);
    // Brings each view to a cell that can be seen, and fills those that came to a new one.
    void Refill();
    virtual void Fill(engine::SceneObject& view, int index) = 0;

    // One of the few rows that exist.
    struct View {
        engine::Ref<engine::SceneObject> Object;
        int Cell = 0;
        bool IsFilled = false;
    };
    const std::vector<View>& Views() const { return _views; }

private:
    engine::Vector2 PlaceOf(int index) const;
    float Offset() const;
    void SetOffset(float offset);
    float CellExtent() const;
    float ViewportExtent() const;
    float VerticalOffsetFor(int index) const;
    engine::Task<> SnapSoon(engine::CancellationToken token);
    void StopMoving();

    engine::TemplateHandle _itemTemplate;
    engine::Ref<engine::ScrollView> _scrollRect;
    float _top = 0, _bottom = 0, _right = 0, _left = 0;
    engine::Vector2 _spacing;
    bool _isAutoPadding = false; // centres the cells across the list
    bool _isAutoSize = false;    // makes them as wide as the list
    bool _isAutoSnapping = false;
    bool _isHorizontal = false;

    int _count = 0;
    float _padding = 0;
    engine::Vector2 _cellSize;
    std::vector<View> _views;
    std::vector<engine::Ref<engine::SceneObject>> _pool;
    engine::Tween _scrollTweener;
    engine::CancellationSource _snap;
    engine::Subscription _moved, _resized;
    bool _isEndDrag = true;

    BOOST_DESCRIBE_CLASS(SimpleScrollBase, (), (), (),
                         (_itemTemplate, _scrollRect, _top, _bottom, _right, _left, _spacing, _isAutoPadding,
                          _isAutoSize, _isAutoSnapping, _isHorizontal))
};

}
