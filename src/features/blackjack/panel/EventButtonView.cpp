#include "features/blackjack/panel/EventButtonView.hpp"

namespace Features::BlackJack {

using namespace engine;

void EventButtonView::SetPicture(const SpriteHandle& picture) {
    if (_picture && picture)
        _picture->SetSprite(picture);
}

void EventButtonView::SetCountdown(const Share<Foundation::DateTimeCounter>& countdown) {
    if (!_countdown)
        return;
    _countdown->SetActive(bool(countdown));
    if (countdown)
        _countdown->GetInChildren<Ui::DateTimeCounterViewTextMonoComponent>()->Initialize(*countdown);
}

void EventButtonView::SetMark(const std::string& mark) {
    if (!_mark)
        return;
    _mark->SetActive(!mark.empty());
    _markText->SetText(mark);
}

}
