#pragma once

#include "boot/camera/ICameraService.hpp"
#include "engine/animation/Motions.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "foundation/scene/IObjectPool.hpp"
#include "foundation/scene/IPoolable.hpp"

namespace Presentation {

// A text that plays itself once over a place of the world and goes back to its pool.
class DisappearingText : public engine::Component, public Foundation::IPoolable<DisappearingText> {
public:
    void Init(Boot::ICameraService& cameraService, engine::RectTransform& uiRoot);
    void ShowMessage(std::string text, engine::Vector3 worldPosition, float scale);
    // Ends when the text has arrived; a cancelled one goes back to its pool too.
    engine::Task<> ShowMessageWithMoving(std::string text, engine::Vector3 worldPosition,
                                         engine::Vector3 target, float scale,
                                         engine::CancellationToken token);

    void SetPool(Foundation::IObjectPool<DisappearingText>& pool) override { _pool = &pool; }
    void OnTake() override {}
    void Release() override;

protected:
    virtual void PlayAnimation();

    double AnimationTime() const { return _animationTime; }
    engine::Transform& ScaledRoot() const { return _canvasGroup->GetTransform(); }
    float DefaultScale() const { return _defaultScale; }
    Boot::ICameraService& CameraService() const { return *_cameraService; }
    // The same at every speed of the game.
    double PlainAnimationTime() const { return _animationTime * engine::Pace::Current().Speed(); }
    // Up from its place, while it fades in its own time.
    void PlayRise(double seconds, double fadeSeconds);
    // Pops up, trembles and goes over into the end scale.
    engine::Sequence StandardPop(double seconds) { return Pop(seconds, _scaleValue * _fit); }
    engine::Motion<engine::Vector3> GrowToEnd(double seconds);
    // Comes up to its place, stays and fades in the end; then the text is done.
    void PlayRiseToPlace(engine::RectTransform& moved, double seconds, const engine::Tween& fade);
    engine::Motion<float> Fade(double seconds);
    // Runs beside the move; a new one ends the last.
    void PlayShake(engine::Sequence sequence);

private:
    void Place(std::string text, engine::Vector3 worldPosition, float scale);
    // Pops up, trembles and goes over into the last scale.
    engine::Sequence Pop(double seconds, float lastScale);

    engine::Ref<engine::Text> _text;
    engine::Ref<engine::CanvasGroup> _canvasGroup;
    float _animationTime = 0.5f;
    float _heightOffset = 150;
    engine::Ease _moveEaseType = engine::Ease::Linear;
    float _defaultScale = 1;
    float _fit = 1; // less for a text that is too long for the screen
    float _scaleValue = 1.5f;
    engine::Ease _scaleEaseType = engine::Ease::Linear;
    float _fadeDefaultValue = 1;
    float _fadeEndValue = 0;
    engine::Ease _fadeEase = engine::Ease::Linear;
    engine::Tween _sequence, _shakeTextSequence;
    Foundation::IObjectPool<DisappearingText>* _pool = nullptr;
    engine::Ref<engine::RectTransform> _root;
    Boot::ICameraService* _cameraService = nullptr;

    BOOST_DESCRIBE_CLASS(DisappearingText, (), (), (),
                         (_text, _canvasGroup, _animationTime, _heightOffset, _moveEaseType, _scaleValue,
                          _scaleEaseType, _fadeDefaultValue, _fadeEndValue, _fadeEase))
};

}
