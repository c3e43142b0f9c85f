#include "features/autobattle/mode/AutoBattleHaste.hpp"

#include "engine/tasks/Pace.hpp"

namespace Features::AutoBattle {

using engine::Pace;

void AutoBattleHaste::Begin() {
    constexpr double hurry = 3;
    End();
    _usualSpeed = Pace::Current().Speed();
    _taps = _deckClickController->SingleClick().Subscribe(
        [this] { Pace::Current().SetSpeed(_usualSpeed * hurry); });
}

void AutoBattleHaste::End() {
    _taps = {};
    if (const double usual = std::exchange(_usualSpeed, 0); usual > 0)
        Pace::Current().SetSpeed(usual);
}

}
