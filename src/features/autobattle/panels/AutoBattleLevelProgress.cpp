#include "features/autobattle/panels/AutoBattleLevelProgress.hpp"

#include "engine/animation/Motions.hpp"

namespace Features::AutoBattle {

using namespace engine;

void AutoBattleLevelProgressItem::Show(int number, Look look) {
    _face->SetSprite(look == Look::Passed ? _passed : look == Look::Current ? _current : _ahead);
    _levelText->SetText(std::to_string(number));
    _levelText->Holder().SetActive(look != Look::Passed);
    _checkMark->SetActive(look == Look::Passed);
    ScaleTo(GetTransform(), look == Look::Current ? 1.3f : 1.f, 0.25).SetEase(Ease::OutBack);
}

void AutoBattleLevelProgress::Show(int levelIndex, int levelCount) {
    using enum AutoBattleLevelProgressItem::Look;
    const auto lookOf = [levelIndex](int index) {
        return index < levelIndex ? Passed : index == levelIndex ? Current : Ahead;
    };
    const int shown = int(_items.size());
    // Two that are passed stay in sight.
    const int first = std::clamp(levelIndex - 2, 0, std::max(0, levelCount - 1 - shown));
    for (int place = 0; place < shown; ++place) {
        const int index = first + place;
        _items[place]->Holder().SetActive(index < levelCount - 1);
        _items[place]->Show(index + 1, lookOf(index));
    }
    _last->Show(levelCount, lookOf(levelCount - 1));
}

}
