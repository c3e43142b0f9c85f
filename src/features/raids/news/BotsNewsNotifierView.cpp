/*
 * Moves the notification's root along y and returns tasks that end with the motion. Show() takes
 * the present y as the resting place, so the root must stand there when it is called.
 */
#include "features/raids/news/BotsNewsNotifierView.hpp"

namespace Features::Raids {

using namespace engine;

Task<> BotsNewsNotifierView::Show() {
    const float place = _root->AnchoredPosition().y;
    // With a place at y = -100 and the default height of 900, the root starts at 800 and comes
    // down to -100.
    Motion<float> drop = MoveAnchoredYTo(*_root, place, 0.45);
    drop.SetFrom(place + _hiddenHeight).SetEase(Ease::OutBack, 1.1f).SetId("BotsNewsShow");
    return drop.Wait();
}

Task<> BotsNewsNotifierView::Hide() {
    return MoveAnchoredYTo(*_root, _root->AnchoredPosition().y + _hiddenHeight, 0.3)
        .SetEase(Ease::InBack, 0.8f)
        .SetId("BotsNewsHide")
        .Wait();
}

}
