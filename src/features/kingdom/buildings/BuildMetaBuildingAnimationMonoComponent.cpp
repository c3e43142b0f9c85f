#include "features/kingdom/buildings/BuildMetaBuildingAnimationMonoComponent.hpp"

#include "engine/ui/Fades.hpp"

namespace Features::Kingdom {

using namespace engine;

namespace {

constexpr float fadedAlpha = 0.3f;
constexpr double pumpSeconds = 0.13, fadeSeconds = 0.15;

}

Task<> BuildMetaBuildingAnimationMonoComponent::PlayHideAnimation() {
    _sequence.Kill();
    Sequence hide;
    hide.Append(FadeTo(_view->View(), fadedAlpha, pumpSeconds).SetEase(Ease::InOutSine))
        .Join(ScaleTo(*_pumpRoot, _buildPumpScale, pumpSeconds).SetEase(Ease::InOutSine))
        .SetId("BuildMetaBuildingAnimationMonoComponent_1")
        .LinkTo(Holder())
        .OnComplete([this] { _view->Hide(); }); // cut short, it has been shown anew
    _sequence = hide;
    return hide.Wait();
}

Task<> BuildMetaBuildingAnimationMonoComponent::PlayShowAnimation() {
    _sequence.Kill();
    const float stretch = _buildShowPumpScaleMultiplier;
    const auto pump = [this](float x, float y) {
        return ScaleTo(*_pumpRoot, {x, y, 1}, pumpSeconds).SetEase(Ease::InOutSine);
    };
    _view->View().SetAlpha(fadedAlpha);
    _pumpRoot->SetLocalScale({1 - stretch, 1 + 3 * stretch, 1});
    Sequence show;
    show.Append(pump(1 + stretch, 0.95f - stretch))
        .Append(pump(1, 1 + stretch))
        .Append(pump(1, 1))
        .Insert(0, FadeTo(_view->View(), 1, fadeSeconds).SetEase(Ease::InOutSine))
        .SetId("BuildMetaBuildingAnimationMonoComponent_2")
        .LinkTo(Holder())
        .OnKill([this] {
            _view->View().SetAlpha(1);
            _pumpRoot->SetLocalScale(Vector3::One());
        });
    _sequence = show;
    return show.Wait();
}

}
