#pragma once

#include "features/minislot/mode/MiniSlotState.hpp"
#include "features/progression/IQuestService.hpp"

namespace Features::MiniSlot {

// A spin: it is decided, saved and paid, and the reel turns meanwhile.
class MiniSlotSpinState final : public MiniSlotState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Task<bool> Play(engine::CancellationToken token);
    engine::Task<bool> CountOncePaid(int bet, engine::CancellationToken token); // for the player's quests

    engine::Inject<Ui::Haste> _haste;
    engine::Inject<Progression::IQuestService> _questService;
};

}
