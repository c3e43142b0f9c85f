#include "features/blackjack/panel/GameContentButtonsSorting.hpp"

#include <algorithm>

namespace Features::BlackJack {

using GlobalEvents::ContentType;

void GameContentButtonsSorting::Add(ContentType contentType, engine::SceneObject& button) {
    ForgetDestroyed();
    button.SetParent(Holder(), engine::Placement::KeepLocal);
    const auto place = std::ranges::upper_bound(_buttons, contentType, {}, &Entry::ContentType);
    button.SetSiblingIndex(std::size_t(place - _buttons.begin()));
    _buttons.insert(place, {contentType, button});
}

int GameContentButtonsSorting::ButtonsCount() const {
    return int(std::ranges::count_if(_buttons, [](const Entry& entry) { return bool(entry.Button); }));
}

int GameContentButtonsSorting::IndexOf(ContentType contentType) const {
    int index = 0;
    for (const Entry& entry : _buttons)
        if (entry.Button) {
            if (entry.ContentType == contentType)
                return index;
            ++index;
        }
    return -1;
}

void GameContentButtonsSorting::ForgetDestroyed() {
    std::erase_if(_buttons, [](const Entry& entry) { return !entry.Button; });
}

}
