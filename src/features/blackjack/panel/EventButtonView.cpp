#include "features/blackjack/panel/EventButtonView.hpp"

namespace Features::BlackJack {

using namespace engine;

void EventButtonView::OnCreated() {
    if (!_progress)
        return;
    _bar = Ui::FillBarHorizontal(_progress);
    _bar.Initialize();
    SetProgress(0);
}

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

Task<> EventButtonView::SetProgress(float share, float seconds) {
    return _progress ? _bar.SetBarSizeFromNormalized(std::clamp(share, 0.f, 1.f), seconds) : Task<>();
}

}
