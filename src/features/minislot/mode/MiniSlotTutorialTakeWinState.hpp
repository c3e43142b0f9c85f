#pragma once

#include "features/minislot/mode/MiniSlotWaitSpinState.hpp"
#include "foundation/scene/Lifted.hpp"
#include "ui/panels/IUIFactory.hpp"

namespace Features::MiniSlot {

// When he can't spin any more for the first time, all but the button that takes his win goes dark.
class MiniSlotTutorialTakeWinState final : public MiniSlotWaitSpinState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    std::optional<Foundation::Lifted> _liftedButton;
    engine::Inject<Ui::IUIFactory> _uiFactory;
};

}
