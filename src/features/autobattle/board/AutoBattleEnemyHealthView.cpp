#include "features/autobattle/board/AutoBattleEnemyHealthView.hpp"

namespace Features::AutoBattle {

using namespace engine;

void AutoBattleEnemyHealthView::Initialize(AutoBattleEnemyType type, std::int64_t current,
                                           std::int64_t maximum) {
    _fill->SetSprite(_fills.at(type));
    _bar = Ui::FillBarHorizontal(_fill);
    _bar.Initialize();
    _maximum = std::max<std::int64_t>(1, maximum);
    _shown = current;
    _currentHpText->SetText(std::to_string(current));
    _bar.SetBarSizeFromNormalized(ShareOf(current), 0);
}

float AutoBattleEnemyHealthView::ShareOf(std::int64_t current) const {
    constexpr float smallest = 0.16f; // the bar's rounded ends
    return current < 1 ? 0 : smallest + (1 - smallest) * float(current) / float(_maximum);
}

void AutoBattleEnemyHealthView::UpdateView(std::int64_t current) {
    constexpr double seconds = 0.25;
    _count.Kill();
    _count = CountTo(std::exchange(_shown, current), current, seconds, [this](std::int64_t health) {
                 _currentHpText->SetText(std::to_string(health));
             }).LinkTo(*this);
    _bar.SetBarSizeFromNormalized(ShareOf(current), float(seconds));
}

}
