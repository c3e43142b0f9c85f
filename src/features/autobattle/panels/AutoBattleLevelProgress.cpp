#include "features/autobattle/panels/AutoBattleLevelProgress.hpp"

#include "engine/ui/Fades.hpp"

namespace Features::AutoBattle {

using namespace engine;

void AutoBattleLevelProgressLevelItem::Initialize(int number) { _levelText->SetText(std::to_string(number)); }

void AutoBattleLevelProgressLevelItem::UpdateView(bool isPassed, bool isCurrent) {
    _face->SetSprite(isPassed ? _passed : isCurrent ? _current : _ahead);
    _way->SetColor(isPassed ? _wayBehind : _wayAhead);
    _levelText->Holder().SetActive(!isPassed);
    _checkMark->SetActive(isPassed);
    _light->SetActive(isCurrent);
    ScaleTo(_face->GetTransform(), isCurrent ? 1.35f : 1.f, 0.25).SetEase(Ease::OutBack);
}

void AutoBattleLevelProgressLevelItem::MoveTo(float x, bool isInSight, double seconds) {
    MoveAnchoredXTo(*Holder().Rect(), x, seconds);
    FadeTo(*_group, isInSight ? 1 : 0, seconds);
}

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
    _last->UpdateView(last < levelIndex, last == levelIndex);
}

}
