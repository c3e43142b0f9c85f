#pragma once

#include "engine/animation/Curve.hpp"
#include "engine/animation/Ease.hpp"
#include "engine/scene/SceneObject.hpp"
#include "engine/tasks/CompletionSource.hpp"

#include <functional>

namespace engine {

class FrameLoop;

enum class Loop { Restart, Yoyo };
// What a killed tween leaves behind: the value that it had reached, or the one it was heading for.
enum class Killing { Stop, Complete };

// What runs behind a Tween. Times are seconds.
class TweenState : public std::enable_shared_from_this<TweenState> {
public:
    virtual ~TweenState() = default;

    double Duration = 0; // of one loop, without the delay
    double Delay = 0;
    double Elapsed = 0; // with the delay
    // The pace at which it began.
    double Speed = 1;
    bool IsInstant = false;
    int Loops = 1; // -1: without end
    engine::Loop LoopKind = engine::Loop::Restart;
    engine::Ease Easing = DefaultEase;
    float EaseAmount = 0, EasePeriod = 0;
    std::optional<Curve> EaseCurve;
    bool IsStarted = false;
    bool IsCompleted = false;
    bool IsKilled = false;
    bool IsInSequence = false;
    std::string Id;
    const Object* Target = nullptr;
    Ref<Object> Link;
    bool IsLinked = false;
    std::function<void()> Started, Updated, Completed, Killed;
    std::optional<CompletionSource<>> Ended;
    CancellationCallback Killer;

    double TotalDuration() const;
    // Nobody watches it, and it has an end.
    bool CanSkip() const { return IsInstant && Loops >= 0; }
    // Sets everything to what it is so many seconds after the delay.
    void GoTo(double time);
    void Kill(Killing killing);
    // The linked object is gone, so nothing may be touched any more.
    bool HasLostLink() const { return IsLinked && !Link; }

protected:
    friend class SequenceState;
    // Reads where the change begins. Once, when the delay is over.
    virtual void Begin() {}
    virtual void Apply(double localTime, bool isBackward) = 0;
    virtual void FinishLoop(bool) {}
    float EasedShare(double localTime) const;

private:
    int _loop = 0;
};

// A value on its way. It starts by itself with the next frame and lives until it ends; keeping the handle
// isn't needed. The calls below set it up and may be chained: ScaleTo(card, 1.2f,
// 0.3f).SetEase(Ease::OutBack).SetId("Pump").
class Tween {
public:
    Tween() = default;
    explicit Tween(std::shared_ptr<TweenState> state) : _state(std::move(state)) {}

    Tween& SetEase(Ease ease, float amount = 0, float period = 0);
    Tween& SetEase(Curve curve);
    Tween& SetDelay(double seconds);
    Tween& SetLoops(int count, Loop loop = Loop::Restart);
    Tween& SetId(std::string id);
    // Ends with the object or component. What moves a component is linked to it by itself.
    Tween& LinkTo(Object& object);
    // Is killed when the token is cancelled.
    Tween& KillWith(const CancellationToken& token);
    Tween& OnStart(std::function<void()> callback);
    Tween& OnUpdate(std::function<void()> callback);
    Tween& OnComplete(std::function<void()> callback);
    // Also after the end.
    Tween& OnKill(std::function<void()> callback);

    void Kill(Killing killing = Killing::Stop);
    void GoTo(double seconds);
    bool IsActive() const { return _state && !_state->IsKilled; }
    bool IsCompleted() const { return _state && _state->IsCompleted; }

    // Ends with the tween, also when it is killed; as cancelled when its object is destroyed. Where the pace
    // is instant, the tween ends in this call.
    Task<> Wait() const;
    // Kills the tween when the token is cancelled, and ends as cancelled then.
    Task<> Wait(CancellationToken token) const;
    auto operator co_await() const { return Wait().operator co_await(); }

    const std::shared_ptr<TweenState>& State() const { return _state; }

private:
    std::shared_ptr<TweenState> _state;
};

// Several tweens, pauses and calls as one.
class Sequence : public Tween {
public:
    Sequence();
    // After all that is in it so far.
    Sequence& Append(const Tween& tween);
    // Together with what was appended last.
    Sequence& Join(const Tween& tween);
    Sequence& Insert(double atSeconds, const Tween& tween);
    Sequence& AppendInterval(double seconds);
    Sequence& AppendCallback(std::function<void()> callback);
    Sequence& InsertCallback(double atSeconds, std::function<void()> callback);
};

// All tweens of a frame loop.
class Tweens {
public:
    explicit Tweens(FrameLoop& loop);
    ~Tweens();

    static Tween Start(std::shared_ptr<TweenState> state);
    static void Kill(std::string_view id, Killing killing = Killing::Stop);
    // Those that move this component, object or whatever they were told to be the target.
    static void KillOf(const Object& target, Killing killing = Killing::Stop);
    static void KillAll(Killing killing = Killing::Stop);
    static std::size_t Count();

private:
    void Update();
    void KillWhere(const std::function<bool(const TweenState&)>& condition, Killing killing);

    FrameLoop& _loop;
    std::vector<std::shared_ptr<TweenState>> _running;
    Subscription _updates;
};

}
