#include "ui/scroll/SimpleScrollBase.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/ui/Pointer.hpp"
#include "ui/scroll/SimpleScrollBase.hpp"

#include <algorithm>
#include <cmath>

namespace Ui {

using namespace engine;

namespace {

constexpr double secondsBeforeSnap = 0.5;

}

void SimpleScrollBase::OnCreated() { _scrollRect->SetDirections(_isHorizontal, !_isHorizontal); }

void SimpleScrollBase::OnEnabled() {
    _moved = _scrollRect->Moved.Subscribe([this](Vector2) { Refill(); });
    // A window of another shape may show more rows.
    _resized = _scrollRect->GetRect().SizeChanged.Subscribe([this] {
        if (!IsScrollable())
            return;
        const auto tellMoved = [this] { _scrollRect->Moved.Raise(_scrollRect->NormalizedPosition()); };
        tellMoved(); // rows that glide to new places would keep them
        Build(_count, -1);
        tellMoved();
    });
}

void SimpleScrollBase::OnDisabled() {
    _moved = {};
    _resized = {};
    Clear();
}

void SimpleScrollBase::Build(int count, int index) {
    Clear();
    _count = count;
    RectTransform& content = *_scrollRect->Content();
    const float width = content.Size().x;
    _cellSize = _itemTemplate.Original().Rect()->SizeDelta();
    _padding = _left;
    if (_isAutoSize) {
        const float room = width - _left - _right - _spacing.x;
        _cellSize = {room, _cellSize.y * room / _cellSize.x};
    }
    if (_isAutoPadding)
        _padding = (_scrollRect->GetRect().Size().x - _cellSize.x) * 0.5f;

    const float gaps = float(std::max(count - 1, 0));
    Vector2 size = content.SizeDelta();
    if (_isHorizontal)
        size.x =
            _padding + (_isAutoPadding ? _padding : _right) + _cellSize.x * float(count) + _spacing.x * gaps;
    else
        size.y = _top + _bottom + _cellSize.y * float(count) + _spacing.y * gaps;
    content.SetSizeDelta(size);

    const int seen = CellExtent() > 0 ? int(std::ceil(ViewportExtent() / CellExtent())) + 1 : 0;
    for (int cell = 0; cell < std::min(seen, count); ++cell) {
        if (_pool.empty())
            _pool.emplace_back(_itemTemplate.Instantiate(content.Holder()));
        SceneObject& view = *_pool.back();
        _pool.pop_back();
        view.SetActive(false);
        view.Rect()->SetAnchors({0, 1}, {0, 1});
        view.Rect()->SetPivot({0, 1});
        if (_isAutoSize)
            view.Rect()->SetSizeDelta(_cellSize);
        _views.push_back({view, cell});
    }
    ScrollToCell(index, false);
    Refill(); // without a valid row it stays where it was
}

Vector2 SimpleScrollBase::PlaceOf(int index) const {
    const float place = float(index) * CellExtent();
    return _isHorizontal ? Vector2(_padding + place, -_top) : Vector2(_padding, -_top - place);
}

std::vector<Vector2> SimpleScrollBase::Anchors() const {
    std::vector<Vector2> anchors;
    for (int index = 0; index < _count; ++index)
        anchors.push_back(PlaceOf(index));
    return anchors;
}

float SimpleScrollBase::CellExtent() const {
    return _isHorizontal ? _cellSize.x + _spacing.x : _cellSize.y + _spacing.y;
}

float SimpleScrollBase::ViewportExtent() const {
    const Vector2 size = _scrollRect->GetRect().Size();
    return _isHorizontal ? size.x : size.y;
}

float SimpleScrollBase::Offset() const {
    const Vector2 position = _scrollRect->Content()->AnchoredPosition();
    return _isHorizontal ? -position.x : position.y;
}

void SimpleScrollBase::SetOffset(float offset) {
    Vector2 position = _scrollRect->Content()->AnchoredPosition();
    (_isHorizontal ? position.x : position.y) = _isHorizontal ? -offset : offset;
    _scrollRect->Content()->SetAnchoredPosition(position);
}

void SimpleScrollBase::Refill() {
    const int count = int(_views.size());
    if (count == 0 || CellExtent() <= 0)
        return;
    const float start = _isHorizontal ? _padding : _top;
    const int first =
        std::clamp(int(std::floor((Offset() - start) / CellExtent())), 0, std::max(_count - count, 0));
    for (View& view : _views) {
        // Each view keeps its place among the others, so that no two ever share a cell.
        const int cell = first + ((view.Cell - first) % count + count) % count;
        if (view.IsFilled && cell == view.Cell)
            continue;
        view.Cell = cell;
        view.IsFilled = true;
        view.Object->Rect()->SetAnchoredPosition(PlaceOf(cell));
        Fill(*view.Object, cell);
        view.Object->SetActive(true);
    }
}

void SimpleScrollBase::UpdateItems() {
    for (const View& view : _views)
        if (view.IsFilled)
            Fill(*view.Object, view.Cell);
}

float SimpleScrollBase::VerticalOffsetFor(int index) const {
    const float cellBefore = -PlaceOf(std::max(index - 1, 0)).y;
    const float most = _scrollRect->Content()->Size().y - ViewportExtent();
    return std::clamp(cellBefore - ViewportExtent() * 0.5f, 0.0f, std::max(most, 0.0f));
}

void SimpleScrollBase::ScrollToCell(int index, bool isAnimated, double animationSeconds) {
    if (_views.empty() || index < 0 || index >= _count)
        return;
    const float target = _isHorizontal ? float(index) * CellExtent() : VerticalOffsetFor(index);
    _scrollTweener.Kill();
    if (!isAnimated) {
        SetOffset(target);
        Refill();
        return;
    }
    _scrollTweener = Change<float>([this] { return Offset(); },
                                   [this](const float& offset) {
                                       SetOffset(offset);
                                       Refill();
                                   },
                                   target, animationSeconds)
                         .SetEase(_isHorizontal ? Ease::OutBack : Ease::OutCubic)
                         .LinkTo(Holder());
}

void SimpleScrollBase::Clear() {
    StopMoving();
    for (const View& view : _views)
        if (view.Object) {
            view.Object->SetActive(false);
            _pool.push_back(view.Object);
        }
    _views.clear();
    _count = 0;
}

void SimpleScrollBase::OnPointerDown(const PointerEvent&) { StopMoving(); }

void SimpleScrollBase::OnEndDrag(const PointerEvent&) {
    _isEndDrag = true;
    StopMoving();
    if (_isAutoSnapping && IsScrollable())
        SnapSoon(_snap.Token());
}

void SimpleScrollBase::StopMoving() {
    _snap.Cancel();
    _snap = {};
    _scrollTweener.Kill();
}

Task<> SimpleScrollBase::SnapSoon(CancellationToken token) {
    co_await Seconds(secondsBeforeSnap, token);
    _scrollRect->StopMovement();
    ScrollToCell(std::clamp(int(std::lround(Offset() / CellExtent())), 0, _count - 1), true);
}

}
