#include "features/shop/panel/ShopPanelScrollLineObserver.hpp"

#include "engine/ui/Fades.hpp"

namespace Features::Shop {

void ShopPanelScrollLineObserver::OnLateUpdate() {
    const engine::RectTransform& shelves = *_scrollView->Content();
    const bool isShown = shelves.Size().y > _scrollView->GetRect().Size().y &&
                         shelves.AnchoredPosition().y < 0.35f * shelves.Size().y;
    if (std::exchange(_isShown, isShown) != isShown)
        FadeTo(*_line, isShown ? 1 : 0, 0.2).SetId("ShopScrollLine").LinkTo(Holder());
}

}
