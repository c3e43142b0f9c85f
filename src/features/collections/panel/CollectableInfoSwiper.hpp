#pragma once

#include "engine/ui/Button.hpp"
#include "engine/ui/Pointer.hpp"

namespace Features::Collections {

// Explains the album on a few pages, which a finger or the arrows turn.
class CollectableInfoSwiper final : public engine::Component,
                                    public engine::IDragHandler,
                                    public engine::IEndDragHandler {
public:
    void OnCreated() override;
    void OnDrag(const engine::PointerEvent& event) override { _dragDelta = event.Delta.x; }
    void OnEndDrag(const engine::PointerEvent&) override { ShowPage(_page + (_dragDelta > 0 ? -1 : 1)); }

private:
    // Beyond the last page, it stays there.
    void ShowPage(int page);

    std::vector<engine::Ref<engine::SceneObject>> _pages;
    std::vector<engine::Ref<engine::Image>> _pageIndicators;
    engine::Color _activePageColor, _otherPageColor;
    engine::Ref<engine::Button> _rightSwipeButton, _leftSwipeButton;
    std::vector<engine::Ref<engine::Button>> _closeButtons;
    int _page = 0;
    float _dragDelta = 0;
    engine::Subscriptions _taps;

    BOOST_DESCRIBE_CLASS(CollectableInfoSwiper, (), (), (),
                         (_pages, _pageIndicators, _activePageColor, _otherPageColor, _rightSwipeButton,
                          _leftSwipeButton, _closeButtons))
};

}
