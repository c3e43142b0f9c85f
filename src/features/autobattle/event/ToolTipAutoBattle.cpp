#include "features/autobattle/event/ToolTipAutoBattle.hpp"

#include "engine/animation/Motions.hpp"

#include <fmt/format.h>

namespace Features::AutoBattle {

using namespace engine;

void ToolTipAutoBattle::OnStarted() {
    _bar = Ui::FillBarHorizontal(_fill);
    _bar.Initialize();
    _taps = _tooltipButton->Clicked.Subscribe([this] { Hide(); });
    Hide();
}

void ToolTipAutoBattle::Show() {
    const IFoldEventProgressService& progress = *_foldEventProgressService;
    _bar.SetBarSizeFromNormalized(std::clamp(progress.CurrentProgress(), 0.f, 1.f), 0);
    _counterText->SetText(
        fmt::format("{}/{}", progress.GoalOpenFoldEvent(), progress.ReachToFinishProgress()));
    _tooltipButton->Holder().SetActive(true);
    ScaleTo(*_bubble, 1, 0.2).SetFrom(Vector3::All(0.5f)).SetEase(Ease::OutBack);
}

void ToolTipAutoBattle::Hide() { _tooltipButton->Holder().SetActive(false); }

}
