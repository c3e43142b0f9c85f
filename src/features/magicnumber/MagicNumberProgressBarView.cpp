#include "features/magicnumber/MagicNumberProgressBarView.hpp"

#include <fmt/format.h>

namespace Features::MagicNumber {

using namespace engine;

namespace {

constexpr float fillSeconds = 0.6f;

}

void MagicNumberProgressBarView::OnStarted() {
    _bar = Ui::FillBarHorizontal(_fillBar);
    _bar.Initialize();
    if (_lightFillBar) {
        _light = Ui::ProgressBarLightEffect(_lightFillBar);
        _light.Initialize(0.6f);
    }
    ForceFillProgress(_dataService->Progress());
    ShowPoints();
}

Task<> MagicNumberProgressBarView::FillProgress() {
    if (_lightFillBar)
        _light.PlayEffect(fillSeconds);
    ShowPoints();
    return _bar.SetBarSizeFromNormalized(_dataService->Progress(), fillSeconds);
}

void MagicNumberProgressBarView::ShowPoints() {
    if (_progressText)
        _progressText->SetText(
            fmt::format("{0}/{1}", _dataService->CurrentCountPoints(), _dataService->MaxPoints()));
}

}
