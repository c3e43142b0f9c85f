#pragma once

#include "engine/base/Event.hpp"
#include "engine/tasks/Task.hpp"

#include <cstdint>
#include <functional>
#include <memory>

namespace engine {

// The fixed points of a frame, in their order. Destroyed objects go after EndOfFrame.
enum class FramePoint { Input, Update, LateUpdate, Draw, EndOfFrame, CleanUp };

class FrameWaiter;

// A wait for some point in the future of the frame loop: co_await it, or hand it on. NextFrame, Seconds,
// Until and the others at the end of this file make one.
class FrameWait {
public:
    FrameWait(FramePoint point, CancellationToken token) : Point(point), Token(std::move(token)) {}
    FrameWait(double seconds, CancellationToken token)
        : Kind(Kinds::Seconds),
          Seconds(seconds),
          Token(std::move(token)) {}
    FrameWait(std::function<bool()> condition, CancellationToken token)
        : Kind(Kinds::Condition),
          Condition(std::move(condition)),
          Token(std::move(token)) {}
    FrameWaiter operator co_await() const;

private:
    friend class FrameWaiter;
    friend class FrameLoop;
    enum class Kinds { Point, Seconds, Condition };
    Kinds Kind = Kinds::Point;
    FramePoint Point = FramePoint::Update;
    double Seconds = 0;
    std::function<bool()> Condition;
    CancellationToken Token;
};

// Runs the whole game on one thread, frame by frame. It owns the clock: a player's game feeds it real time,
// tests and the simulator feed it 1/60 s as fast as the machine can.
class FrameLoop {
public:
    static constexpr double UsualFrame = 1.0 / 60;

    FrameLoop();
    FrameLoop(const FrameLoop&) = delete;
    FrameLoop& operator=(const FrameLoop&) = delete;
    ~FrameLoop();

    // The loop of the running game: the one that was made last.
    static FrameLoop& Current();
    // Ends the tasks that wait for a frame, while all that they use is still there. From now on every wait
    // ends at once and every token is cancelled, so that nobody goes on for a game that is over.
    void Close();
    static bool IsClosing();

    // The game's time passes by the seconds, real time by the real ones: after the machine's sleep they
    // differ.
    void RunFrame(double seconds = UsualFrame) { RunFrame(seconds, seconds); }
    void RunFrame(double seconds, double realSeconds);
    // Runs usual frames for so many seconds of game time.
    void Run(double seconds);
    // Runs usual frames until the condition holds; false when it still doesn't after so many seconds.
    bool RunUntil(const std::function<bool()>& condition, double maximumSeconds = 60);

    // Seconds of game time. The scale speeds it up, slows it down or, at 0, stops it with all that waits for
    // seconds.
    double Time() const { return _time; }
    double DeltaTime() const { return _deltaTime; }
    double UnscaledDeltaTime() const { return _unscaledDeltaTime; }
    // Seconds that have passed for the player, the machine's sleep included.
    double RealTime() const { return _realTime; }
    double TimeScale() const { return _timeScale; }
    void SetTimeScale(double scale) { _timeScale = scale; }
    std::int64_t FrameCount() const { return _frameCount; }

    // Calls the handler at this point of every frame, after the tasks that wait for it. Its errors go to the
    // log.
    Subscription Every(FramePoint point, std::function<void()> handler);

    // A part of the engine that lives as long as this loop, such as its tweens; made at its first use.
    template <class T>
    T& Part() {
        if (void* part = FindPart(KeyOf<T>()))
            return *static_cast<T*>(part);
        auto part = std::make_shared<T>(*this);
        AddPart(KeyOf<T>(), part);
        return *part;
    }

    // Runs the function at the next update. The way back for work of other threads; any thread may call it.
    void Post(std::function<void()> function);
    // Rests for so many real seconds, or until another thread posts something.
    void WaitForPost(double seconds) const;

    // A cancelled wait ends at the next update, not inside the call that cancels it.
    static void ResumeCancelledSoon(Waiter& waiter);

private:
    friend class FrameWaiter;
    friend struct FreshStack;
    struct State;

    void Reach(FramePoint point);
    void ResumeWaits(FramePoint point);
    void ResumeCancelled();
    void RunPosted();
    void ResumeTimers();
    void Poll();
    void ResumeFromFreshStack();
    void CancelAll();
    void* FindPart(TypeKey key) const;
    void AddPart(TypeKey key, std::shared_ptr<void> part);

    std::unique_ptr<State> _state;
    FrameLoop* _outer = nullptr;
    double _time = 0;
    double _deltaTime = 0;
    double _unscaledDeltaTime = 0;
    double _realTime = 0;
    double _timeScale = 1;
    std::int64_t _frameCount = 0;
    bool _isClosing = false;
};

// The place of a task that waits for the frame loop.
class FrameWaiter final : public Waiter {
public:
    explicit FrameWaiter(FrameWait wait);
    bool await_ready();
    void await_suspend(std::coroutine_handle<> task);
    void await_resume();

private:
    friend class FrameLoop;
    void Leave() override;

    FrameWait _wait;
    FrameLoop& _loop;
    double _dueTime = 0;
    std::int64_t _startFrame = 0;
    std::int64_t _order = 0;
    std::size_t _timerPlace = 0; // counted from 1; 0 is none
    std::exception_ptr _error;
};

// The update of the next frame.
inline FrameWait NextFrame(CancellationToken token = {}) { return {FramePoint::Update, std::move(token)}; }
Task<void> Frames(int count, CancellationToken token = {});
inline FrameWait EndOfFrame(CancellationToken token = {}) {
    return {FramePoint::EndOfFrame, std::move(token)};
}
// Seconds of scaled game time, but at least until the next frame.
inline FrameWait Seconds(double seconds, CancellationToken token = {}) { return {seconds, std::move(token)}; }
// Tested once a frame, from the next frame on.
inline FrameWait Until(std::function<bool()> condition, CancellationToken token = {}) {
    return {std::move(condition), std::move(token)};
}
FrameWait While(std::function<bool()> condition, CancellationToken token = {});

// Goes on at once, or, when calls have piled up on the stack, in the same frame from an empty one. For chains
// that may never really wait.
struct FreshStack {
    bool await_ready() const;
    void await_suspend(std::coroutine_handle<> task) const;
    void await_resume() const {}
};

}
