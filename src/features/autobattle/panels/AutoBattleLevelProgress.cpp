#include "features/autobattle/panels/AutoBattleLevelProgress.hpp"

#include "engine/animation/Motions.hpp"
#include "features/autobattle/panels/AutoBattleLevelProgressLevelItem.hpp"

namespace Features::AutoBattle {

using namespace engine;

void AutoBattleLevelProgress::SpawnItems(int count) {
    for (int number = 1; number < count; ++number) {
        _items.emplace_back(_item.Instantiate<AutoBattleLevelProgressLevelItem>(*_root));
        _items.back()->Initialize(number);
    }
    _last->Initialize(count);
}

void AutoBattleLevelProgress::Show(int levelIndex, int levelCount) {
    constexpr int inSight = 4;
    constexpr float distance = 110;
    const bool isNew = _items.empty();
    if (isNew)
        SpawnItems(levelCount);
    // Two that are passed stay in sight.
    const int first = std::clamp(levelIndex - 2, 0, std::max(0, int(_items.size()) - inSight));
    for (int index = 0; index < int(_items.size()); ++index) {
        _items[index]->UpdateView(index < levelIndex, index == levelIndex);
        _items[index]->MoveTo(distance * float(index - first), index >= first && index < first + inSight,
                              isNew ? 0 : 0.25);
    }
    const int last = int(_items.size());
    _dots->SetActive(first + inSight < last);
    _last->UpdateView(last < levelIndex, last == levelIndex);
}

}
