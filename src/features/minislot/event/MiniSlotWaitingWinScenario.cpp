#include "features/minislot/event/MiniSlotWaitingWinScenario.hpp"

#include "features/minislot/event/MiniSlotButton.hpp"

namespace Features::MiniSlot {

using namespace engine;

bool MiniSlotWaitingWinScenario::CanBePlayed() {
    return _spinService->HasPendingWin() && _toldSpin != LastSpin() &&
           !_giveoutRewardsService->RewardsExist(); // their window would cover it
}

Task<> MiniSlotWaitingWinScenario::Apply(CancellationToken) {
    _toldSpin = LastSpin();
    if (const auto button = _run->Button() ? _run->Button()->Actor() : nullptr)
        button->ResolveMonoComponent<MiniSlotButton>()->TellWaitingWin();
    return {};
}

}
