/*
 * Places a text over a point of the world, animates it and gives it back to its pool. Place sets
 * the scale, fit and alpha from which the motions start, so it runs before them. The move with its
 * fade is kept in _sequence, the popping and shaking in _shakeTextSequence; Release kills both.
 * Init and SetPool have to come before the first message.
 */
#include "presentation/texts/DisappearingText.hpp"

#include "engine/tasks/Together.hpp"
#include "engine/ui/Fades.hpp"

#include <algorithm>

namespace Presentation {

using namespace engine;

void DisappearingText::Init(Boot::ICameraService& cameraService, RectTransform& uiRoot) {
    _cameraService = &cameraService;
    _root = uiRoot;
}

void DisappearingText::Place(std::string text, Vector3 worldPosition, float scale) {
    _text->SetText(std::move(text));
    // However long it is, the screen's edges don't cut it when it is largest.
    constexpr float growth = 1.45f; // as it pops, with its outline
    // A text wider than its rect counts with the rect's width. At 900 wide and scale 1 this is
    // 1305; a root of 1080 gives a fit of about 0.83 and no room to the sides. At 400 wide it is
    // 580, the fit is 1 and the centre may lie up to 250 from the middle.
    const float width = std::min(_text->PreferredSize().x, _text->GetRect().Size().x) * scale * growth;
    // The lower bound of 1 keeps an empty text from dividing by zero.
    _fit = std::min(1.f, _root->Size().x / std::max(width, 1.f));
    _defaultScale = scale * _fit;
    // A reused text still has the alpha and the angle at which its last motion ended.
    _canvasGroup->Alpha = _fadeDefaultValue;
    ScaledRoot().SetLocalAngles({});
    const Vector3 view = _cameraService->MainCamera()->WorldToViewport(worldPosition);
    const Vector2 size = _root->Size();
    const float room = (size.x - width * _fit) / 2;
    GetRect().SetLocalPosition({}); // the last flight may have ended in the depth
    // The viewport runs from 0 to 1 and the anchored position from the middle, hence the 0.5.
    // Height is held between 0 and 0.9, so the text's place stays below the top tenth.
    GetRect().SetAnchoredPosition({std::clamp((view.x - 0.5f) * size.x, -room, room),
                                   (std::clamp(view.y, 0.0f, 0.9f) - 0.5f) * size.y});
}

void DisappearingText::ShowMessage(std::string text, Vector3 worldPosition, float scale) {
    Place(std::move(text), worldPosition, scale);
    PlayAnimation();
}

Task<> DisappearingText::ShowMessageWithMoving(std::string text, Vector3 worldPosition, Vector3 target,
                                               float scale, CancellationToken token) {
    Place(std::move(text), worldPosition, scale);
    const double time = AnimationTime();
    PlayShake(Pop(time, 0));
    Sequence flight;
    flight.Append(MoveTo(GetTransform(), target, time).SetEase(_moveEaseType))
        .Join(Fade(time))
        .LinkTo(Holder());
    _sequence = flight;
    // Cancellation is caught as a value, so that the text is released first and the caller still
    // gets Cancelled afterwards.
    const bool wasCancelled = co_await WasCancelled(flight.Wait(token));
    if (Ref(*this)) // it may have been destroyed meanwhile
        Release();
    if (wasCancelled)
        throw Cancelled();
}

void DisappearingText::PlayAnimation() {
    const double time = AnimationTime();
    PlayRise(time, time);
    PlayShake(StandardPop(time));
    // Only this sequence releases the text; the rise has no such callback, so it isn't released
    // twice.
    _shakeTextSequence.OnComplete([this] { Release(); });
}

void DisappearingText::PlayRise(double seconds, double fadeSeconds) {
    Sequence rise;
    // Relative: _heightOffset is added to the place the text has now.
    rise.Append(MoveAnchoredYTo(GetRect(), _heightOffset, seconds).SetRelative().SetEase(_moveEaseType))
        .Join(Fade(fadeSeconds))
        .LinkTo(Holder());
    _sequence = rise;
}

Motion<Vector3> DisappearingText::GrowToEnd(double seconds) {
    // The end scale shrinks with _fit too: 1.5 at a fit of 0.8 ends at 1.2.
    Motion<Vector3> growth = ScaleTo(ScaledRoot(), _scaleValue * _fit, seconds);
    growth.SetEase(_scaleEaseType);
    return growth;
}

Sequence DisappearingText::Pop(double seconds, float lastScale) {
    Transform& shaken = ScaledRoot();
    // Starts from nothing, so the first step makes the text appear. Of 0.5 s, coming up takes 0.1
    // s, the punch 0.2 s and the last scaling 0.15 s.
    shaken.SetLocalScale({});
    Sequence pop;
    pop.Append(ScaleTo(shaken, _defaultScale, 0.2 * seconds).SetEase(Ease::OutBack))
        .Append(PunchScale(shaken, Vector3::All(0.4f * _defaultScale), 0.4 * seconds, 4))
        .Join(ShakeRotation(shaken, 0.5 * seconds, {0, 0, 10}))
        .Append(ScaleTo(shaken, lastScale, 0.3 * seconds).SetEase(_scaleEaseType));
    return pop;
}

Motion<float> DisappearingText::Fade(double seconds) {
    Motion<float> fade = FadeTo(*_canvasGroup, _fadeEndValue, seconds);
    fade.SetEase(_fadeEase);
    return fade;
}

void DisappearingText::PlayShake(Sequence sequence) {
    // Otherwise the old sequence would go on scaling and turning the same transform.
    _shakeTextSequence.Kill();
    sequence.LinkTo(Holder());
    _shakeTextSequence = sequence;
}

void DisappearingText::PlayRiseToPlace(RectTransform& moved, double seconds, const Tween& fade) {
    // Read before the text is lowered, as it is where the rise ends: with a place of 100 and an
    // offset of 150 it starts at 25. The fade sets in at 0.6 of the time.
    const float place = moved.AnchoredPosition().y;
    moved.SetAnchoredPosition({moved.AnchoredPosition().x, place - _heightOffset / 2});
    Sequence rise;
    rise.Append(MoveAnchoredYTo(moved, place, seconds).SetEase(_moveEaseType))
        .Insert(0.6 * seconds, fade)
        .LinkTo(Holder())
        .OnComplete([this] { Release(); });
    _sequence = rise;
}

void DisappearingText::Release() {
    // Both end before the text is back in the pool, or they would go on moving it after it is
    // taken again.
    _sequence.Kill();
    _shakeTextSequence.Kill();
    _pool->Release(*this);
}

}
