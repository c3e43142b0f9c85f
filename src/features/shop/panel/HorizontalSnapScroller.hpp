#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/ui/ScrollView.hpp"
#include "features/hints/HintTooltip.hpp"

namespace Features::Shop {

// Moves a scroll view by whole pages, by the finger or by itself, and lights one dot for the page.
class HorizontalSnapScroller final : public engine::Component,
                                     public engine::IBeginDragHandler,
                                     public engine::IEndDragHandler {
public:
    // After pages have come or gone.
    void RecomputePages();

    void OnCreated() override;
    void OnLateUpdate() override;
    void OnBeginDrag(const engine::PointerEvent& event) override;
    void OnEndDrag(const engine::PointerEvent& event) override;

private:
    float PagePlace(int page) const { return _pages < 2 ? 0 : float(page) / float(_pages - 1); }
    void GoTo(int page);
    void ShowPage();

    engine::Ref<engine::ScrollView> _scrollView;
    engine::Ref<engine::SceneObject> _indicator;
    float _snapSpeed = 10;
    float _autoScrollDelay = 5;
    bool _isAutoScroll = true;
    engine::Color _inactiveColor{0.917f, 0.705f, 0.596f, 1};
    engine::Color _activeColor{0.7725f, 0.4745f, 0.3647f, 1};

    int _pages = 0;
    int _page = 0;
    double _rested = 0;
    bool _isDragging = false;
    // It belongs to something on the page that goes.
    engine::Inject<Hints::HintTooltip> _hintTooltip;

    BOOST_DESCRIBE_CLASS(HorizontalSnapScroller, (), (), (),
                         (_scrollView, _indicator, _snapSpeed, _autoScrollDelay, _isAutoScroll,
                          _inactiveColor, _activeColor))
};

}
