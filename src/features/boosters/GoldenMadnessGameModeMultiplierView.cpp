#include "features/boosters/GoldenMadnessGameModeMultiplierView.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "features/boosters/IBoosterService.hpp"

namespace Features::Boosters {

using namespace engine;

void GoldenMadnessGameModeMultiplierView::OnStarted() {
    const auto booster = _globalBoosterService->GetService(BoosterType::GoldenMadness);
    if (!booster)
        return;
    _goldenDeck = _multiplierView.Instantiate(*_spawnRoot, &booster->Container()).Rect();
    _goldenDeck->SetLocalPosition(_startPoint->LocalPosition());
    _goldenDeck->SetLocalScale({});
}

Task<> GoldenMadnessGameModeMultiplierView::PlayAnimation() {
    if (!_goldenDeck || !_globalBoosterService->IsBoosterActive(BoosterType::GoldenMadness) ||
        Pace::Current().IsInstant())
        co_return;
    Sequence flight;
    flight.Append(ScaleTo(*_goldenDeck, 1.4f, 0.2).SetEase(_scaleStartAnimationCurve))
        .AppendInterval(0.3)
        .Append(
            MoveAnchoredTo(*_goldenDeck, _endPoint->AnchoredPosition(), 0.35).SetEase(_flyEndAnimationCurve))
        .SetId("Fly golden deck")
        .LinkTo(Holder());
    co_await flight;
    _goldenDeck->Holder().SetActive(false);
    _hideParticleSystem->Play();
    co_await ScaleTo(*_coinsArea, 1.4f, 0.05).SetId("ScaleOn text area");
    TextStyle golden = _goldenStyle;
    golden.Size = _counterText->FontSize();
    _counterText->SetStyle(golden);
    co_await ScaleTo(*_coinsArea, 1, 0.15).SetId("ScaleOff text area");
}

}
