#include "features/collections/panel/CollectableInfoSwiper.hpp"

#include <algorithm>

namespace Features::Collections {

void CollectableInfoSwiper::OnCreated() {
    _taps += _rightSwipeButton->Clicked.Subscribe([this] { ShowPage(_page + 1); });
    _taps += _leftSwipeButton->Clicked.Subscribe([this] { ShowPage(_page - 1); });
    for (const auto& button : _closeButtons)
        _taps += button->Clicked.Subscribe([this] { Holder().Destroy(); });
    ShowPage(0);
}

void CollectableInfoSwiper::ShowPage(int page) {
    const int last = int(_pages.size()) - 1;
    _page = std::clamp(page, 0, last);
    for (int index = 0; index <= last; ++index) {
        _pages[std::size_t(index)]->SetActive(index == _page);
        _pageIndicators[std::size_t(index)]->SetColor(index == _page ? _activePageColor : _otherPageColor);
    }
    _rightSwipeButton->Holder().SetActive(_page < last);
    _leftSwipeButton->Holder().SetActive(_page > 0);
}

}
