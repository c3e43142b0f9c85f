#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/ScrollView.hpp"

#include <vector>

namespace Ui {

// One row or column of a long list. It is filled anew whenever it comes to stand for another record.
template <class Record, class RuntimeService>
class SimpleScrollItem : public engine::Component {
public:
    virtual void Initialize(const Record& record, RuntimeService& runtimeData) = 0;
};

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

    void OnPointerDown(const engine::PointerEvent& event) override;
    void OnDrag(const engine::PointerEvent&) override { _isEndDrag = false; }
    void OnEndDrag(const engine::PointerEvent& event) override;

protected:
    void Build(int count, int index);
    // Brings each view to a cell that can be seen, and fills those that came to a new one.
    void Refill();
    virtual void Fill(engine::SceneObject& view, int index) = 0;

private:
    struct View {
        engine::Ref<engine::SceneObject> Object;
        int Cell = 0;
        bool IsFilled = false;
    };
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
    engine::Subscription _moved;
    bool _isEndDrag = true;

    BOOST_DESCRIBE_CLASS(SimpleScrollBase, (), (), (),
                         (_itemTemplate, _scrollRect, _top, _bottom, _right, _left, _spacing, _isAutoPadding,
                          _isAutoSize, _isAutoSnapping, _isHorizontal))
};

// A long list of records. The runtime service is handed to every view together with its record.
template <class Record, class Item, class RuntimeService>
class SimpleScroll : public SimpleScrollBase {
public:
    void Initialize(std::vector<Record> data, int index) {
        Data = std::move(data);
        Build(int(Data.size()), index);
    }
    // For as many records as before.
    void UpdateInitialized(std::vector<Record> data) {
        Data = std::move(data);
        UpdateItems();
    }

protected:
    void SetRuntimeService(RuntimeService& service) { _runtimeServiceData = &service; }
    std::vector<Record> Data;

private:
    void Fill(engine::SceneObject& view, int index) override {
        view.Get<Item>()->Initialize(Data[std::size_t(index)], *_runtimeServiceData);
    }
    RuntimeService* _runtimeServiceData = nullptr;
};

}
