#include "features/autobattle/event/ToolTipAutoBattle.hpp"

#include <fmt/format.h>

namespace Features::AutoBattle {

using namespace engine;

void ToolTipAutoBattle::OnStarted() {
    _bar = Ui::FillBarHorizontal(_fill);
    _bar.Initialize();
}

void ToolTipAutoBattle::Show() {
    const IFoldEventProgressService& progress = *_foldEventProgressService;
    _bar.SetBarSizeFromNormalized(std::clamp(progress.CurrentProgress(), 0.f, 1.f), 0);
    _counterText->SetText(
        fmt::format("{}/{}", progress.GoalOpenFoldEvent(), progress.ReachToFinishProgress()));
    _bubble->Show();
}

}
