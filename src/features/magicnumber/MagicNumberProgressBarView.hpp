#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/magicnumber/MagicNumberDataService.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"
#include "ui/widgets/ProgressBarLightEffect.hpp"

namespace Features::MagicNumber {

// The points of the run. A new bar stands at their number at once.
class MagicNumberProgressBarView final : public engine::Component {
public:
    void OnStarted() override;
    void ForceFillProgress(float progress) { _bar.SetBarSizeFromNormalized(progress, 0); }
    // To the points of now.
    engine::Task<> FillProgress();

private:
    void ShowPoints();

    engine::Ref<engine::Image> _fillBar;
    // Either may be left out.
    engine::Ref<engine::Image> _lightFillBar;
    engine::Ref<engine::Text> _progressText;
    Ui::FillBarHorizontal _bar;
    Ui::ProgressBarLightEffect _light;
    engine::Inject<MagicNumberDataService> _dataService;
    BOOST_DESCRIBE_CLASS(MagicNumberProgressBarView, (), (), (), (_fillBar, _lightFillBar, _progressText))
};

}
