#include "features/shop/panel/HorizontalSnapScroller.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "logging/Log.hpp"

#include <algorithm>
#include <cmath>

namespace Features::Shop {

using namespace engine;

namespace {

// The share of a page from which a movement of the finger turns it.
constexpr float swipe = 0.02f;

}

void HorizontalSnapScroller::OnCreated() {
    if (!_scrollView)
        _scrollView = Get<ScrollView>();
}

void HorizontalSnapScroller::RecomputePages() {
    _pages = int(_scrollView->Content()->Holder().Children().size());
    if (_pages == 0)
        return Log::Shop::Error("[Snapping] No child elements in Content!");
    const auto& dots = _indicator->Children();
    if (int(dots.size()) < _pages)
        Log::Shop::Warn("[Snapping] Not enough dots in indicator. Need: {0}, found: {1}", _pages,
                        dots.size());
    for (int index = 0; index < int(dots.size()); ++index)
        dots[std::size_t(index)]->SetActive(index < _pages);
    _page = std::min(_page, _pages - 1);
    ShowPage();
}

void HorizontalSnapScroller::ShowPage() {
    const auto& dots = _indicator->Children();
    for (int index = 0; index < std::min(int(dots.size()), _pages); ++index)
        if (auto* dot = dots[std::size_t(index)]->Get<Image>())
            dot->SetColor(index == _page ? _activeColor : _inactiveColor);
}

void HorizontalSnapScroller::GoTo(int page) {
    _page = std::clamp(page, 0, std::max(_pages - 1, 0));
    _rested = 0;
    ShowPage();
}

void HorizontalSnapScroller::OnLateUpdate() {
    if (_pages < 2 || _isDragging)
        return;
    const double frame = FrameLoop::Current().DeltaTime();
    _rested += frame;
    if (_isAutoScroll && _rested >= _autoScrollDelay) {
        GoTo((_page + 1) % _pages);
        _hintTooltip->ForceHide();
    }
    const Vector2 place = _scrollView->NormalizedPosition();
    const float way = PagePlace(_page) - place.x;
    if (std::abs(way) > 0.001f)
        _scrollView->SetNormalizedPosition(
            {place.x + way * std::clamp(_snapSpeed * float(frame), 0.0f, 1.0f), place.y});
}

void HorizontalSnapScroller::OnBeginDrag(const PointerEvent&) {
    _isDragging = true;
    _rested = 0;
    _hintTooltip->ForceHide();
}

void HorizontalSnapScroller::OnEndDrag(const PointerEvent&) {
    _isDragging = false;
    const float place = _scrollView->NormalizedPosition().x * float(_pages - 1);
    const float way = place - float(_page);
    const int nearest = int(std::lrint(place));
    if (nearest == _page && std::abs(way) > swipe)
        GoTo(_page + (way > 0 ? 1 : -1));
    else
        GoTo(nearest);
}

}
