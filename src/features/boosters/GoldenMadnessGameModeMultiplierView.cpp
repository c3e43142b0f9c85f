#include "features/boosters/GoldenMadnessGameModeMultiplierView.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"

namespace Features::Boosters {

using namespace engine;

Task<> GoldenMadnessGameModeMultiplierView::PlayAnimation() {
    if (Pace::Current().IsInstant())
        co_return;
    const Ref<RectTransform> goldenDeck = _multiplierView.Instantiate(*_spawnRoot).Rect();
    goldenDeck->SetLocalPosition(_startPoint->LocalPosition());
    goldenDeck->SetLocalScale({});
    Sequence flight;
    flight.Append(ScaleTo(*goldenDeck, 1.4f, 0.2).SetEase(_scaleStartAnimationCurve))
        .AppendInterval(0.3)
        .Append(
            MoveAnchoredTo(*goldenDeck, _endPoint->AnchoredPosition(), 0.35).SetEase(_flyEndAnimationCurve))
        .SetId("Fly golden deck")
        .LinkTo(Holder());
    co_await flight;
    goldenDeck->Holder().Destroy();
    _hideParticleSystem->Play();
    co_await ScaleTo(*_coinsArea, 1.4f, 0.05).SetId("ScaleOn text area");
    TextStyle golden = _goldenStyle;
    golden.Size = _counterText->FontSize();
    _counterText->SetStyle(golden);
    co_await ScaleTo(*_coinsArea, 1, 0.15).SetId("ScaleOff text area");
}

}
