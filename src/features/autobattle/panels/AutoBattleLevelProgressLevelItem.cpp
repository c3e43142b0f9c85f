#include "features/autobattle/panels/AutoBattleLevelProgressLevelItem.hpp"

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

}
