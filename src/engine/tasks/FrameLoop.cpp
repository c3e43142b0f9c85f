/*
 * Drives coroutines and handlers frame by frame: RunFrame advances the clocks, then Reach visits
 * the frame points in order, resuming waiting tasks before it raises the handlers. A FrameWaiter
 * enters a point's list, the timer heap or the polled list when its task suspends, and sits in one
 * such place at a time until it is resumed or cancelled. Cancelled waits gather in a list of their
 * own until the next update. The mutex guards just the posted functions; the rest is for the
 * loop's own thread. Loops nest, so they must be destroyed in the reverse order of their making.
 */
#include "engine/tasks/FrameLoop.hpp"

#include "engine/base/DebugLog.hpp"

#include <array>
#include <chrono>
#include <cmath>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <stdexcept>
#include <vector>

namespace engine {

namespace {

FrameLoop* current = nullptr;

// Bytes between the current frame and StackBase from which FreshStack queues a task instead of
// letting it go on at once.
constexpr std::ptrdiff_t deepStack = 96 * 1024;

const char* StackPlace() { return static_cast<const char*>(__builtin_frame_address(0)); }

// Cancellations are dropped silently and other errors logged, so one failing function doesn't keep
// the rest of the frame from running.
template <class Call>
void RunLogged(const Call& call) {
    try {
        call();
    } catch (const Cancelled&) {
    } catch (...) {
        DebugLog::Error("A frame went on after an error: " + ErrorText(std::current_exception()));
    }
}

}

struct FrameLoop::State {
    // Indexed by FramePoint. CleanUp gives the size, so it has to stay the last enumerator.
    std::array<WaiterList, std::size_t(FramePoint::CleanUp) + 1> Points;
    std::array<Event<>, std::size_t(FramePoint::CleanUp) + 1> Handlers;
    WaiterList Polled;
    WaiterList Cancelled;
    // Each timer knows its own place here, so a cancelled one is removed without a search.
    std::vector<FrameWaiter*> Timers; // a heap, the earliest first
    std::int64_t TimerCount = 0;
    std::deque<std::coroutine_handle<>> WaitingForStack;
    const char* StackBase = nullptr;

    std::vector<std::pair<TypeKey, std::shared_ptr<void>>> Parts;

    std::mutex PostedMutex;
    std::condition_variable HasPosted;
    std::vector<std::function<void()>> Posted;

    void AddTimer(FrameWaiter& timer) {
        Timers.push_back(&timer);
        timer._timerPlace = Timers.size();
        Rise(Timers.size() - 1);
    }
    void RemoveTimer(FrameWaiter& timer) {
        const std::size_t place = timer._timerPlace - 1;
        timer._timerPlace = 0;
        FrameWaiter* last = Timers.back();
        Timers.pop_back();
        if (last == &timer)
            return;
        // The last timer fills the gap. It may be earlier than its new parent or later than its
        // new children, so it is tried both ways; Sink starts from wherever Rise left it.
        Put(place, last);
        Rise(place);
        Sink(last->_timerPlace - 1);
    }

private:
    static bool IsEarlier(const FrameWaiter& a, const FrameWaiter& b) {
        // Timers due at the same time go off in the order in which they began.
        return a._dueTime != b._dueTime ? a._dueTime < b._dueTime : a._order < b._order;
    }
    void Put(std::size_t place, FrameWaiter* timer) {
        Timers[place] = timer;
        timer->_timerPlace = place + 1;
    }
    // The parent of place 4 is (4 - 1) / 2 = 1, and its children are 9 and 10. Later parents move
    // down one by one, and the timer is written once, at its final place.
    void Rise(std::size_t place) {
        FrameWaiter* timer = Timers[place];
        for (; place > 0 && IsEarlier(*timer, *Timers[(place - 1) / 2]); place = (place - 1) / 2)
            Put(place, Timers[(place - 1) / 2]);
        Put(place, timer);
    }
    void Sink(std::size_t place) {
        FrameWaiter* timer = Timers[place];
        for (std::size_t child = 2 * place + 1; child < Timers.size(); child = 2 * place + 1) {
            // The earlier of the two children has to move up, or it would end below a later
            // sibling.
            if (child + 1 < Timers.size() && IsEarlier(*Timers[child + 1], *Timers[child]))
                ++child;
            if (!IsEarlier(*Timers[child], *timer))
                break;
            Put(place, Timers[child]);
            place = child;
        }
        Put(place, timer);
    }
};

FrameLoop::FrameLoop() : _state(std::make_unique<State>()), _outer(std::exchange(current, this)) {
    _state->StackBase = StackPlace();
}

FrameLoop::~FrameLoop() {
    Close();
    // The part made last goes first. A part that another asks for in its constructor is added
    // before it, and so outlives it.
    while (!_state->Parts.empty())
        _state->Parts.pop_back();
    CancelAll(); // of those who waited for a part
    current = _outer;
}

void FrameLoop::Close() {
    // Set before CancelAll, so that a resumed task which waits again ends at once instead of
    // joining a list anew.
    _isClosing = true;
    CancelAll();
}

FrameLoop& FrameLoop::Current() {
    if (!current)
        throw std::logic_error("No frame loop is running");
    return *current;
}

bool FrameLoop::IsClosing() { return current && current->_isClosing; }

void* FrameLoop::FindPart(TypeKey key) const {
    for (const auto& [partKey, part] : _state->Parts)
        if (partKey == key)
            return part.get();
    return nullptr;
}

void FrameLoop::AddPart(TypeKey key, std::shared_ptr<void> part) {
    _state->Parts.emplace_back(key, std::move(part));
}

void FrameLoop::RunFrame(double seconds, double realSeconds) {
    // Taken anew each frame, since RunFrame may be called from another depth of the stack.
    _state->StackBase = StackPlace();
    ++_frameCount;
    _realTime += realSeconds;
    _unscaledDeltaTime = seconds;
    // At a scale of 0.5, a frame of 1/60 s moves _time by 1/120 s; _realTime ignores the scale.
    _deltaTime = seconds * _timeScale;
    _time += _deltaTime;
    Reach(FramePoint::Input);
    for (const FramePoint point : {FramePoint::Update, FramePoint::LateUpdate, FramePoint::Draw,
                                   FramePoint::EndOfFrame, FramePoint::CleanUp})
        Reach(point);
}

void FrameLoop::Run(double seconds) {
    // Rounded, not cut off, so that 0.1 s is 6 frames even if the division comes out a hair below
    // 6.
    for (auto frames = std::llround(seconds / UsualFrame); frames > 0; --frames)
        RunFrame();
}

bool FrameLoop::RunUntil(const std::function<bool()>& condition, double maximumSeconds) {
    for (auto frames = std::llround(maximumSeconds / UsualFrame); frames > 0 && !condition(); --frames)
        RunFrame();
    // Asked once more, so that a change made by the last frame still counts.
    return condition();
}

Subscription FrameLoop::Every(FramePoint point, std::function<void()> handler) {
    return _state->Handlers[std::size_t(point)].Subscribe(
        [handler = std::move(handler)] { RunLogged(handler); });
}

void FrameLoop::Post(std::function<void()> function) {
    const std::lock_guard lock(_state->PostedMutex);
    _state->Posted.push_back(std::move(function));
    _state->HasPosted.notify_one();
}

void FrameLoop::WaitForPost(double seconds) const {
    std::unique_lock lock(_state->PostedMutex);
    // Returns at once if something is posted already. It takes nothing out; RunPosted does that at
    // the next update.
    _state->HasPosted.wait_for(lock, std::chrono::duration<double>(seconds),
                               [this] { return !_state->Posted.empty(); });
}

void FrameLoop::ResumeCancelledSoon(Waiter& waiter) {
    // While closing, or without a loop, no later update can be counted on, so the task is resumed
    // right here.
    if (current && !current->_isClosing)
        current->_state->Cancelled.Add(waiter);
    else
        waiter.ResumeCancelled();
}

void Waiter::OnCancelled() {
    // The waiter must be out of its list or the timer heap before it can join the list of
    // cancelled ones.
    Leave();
    FrameLoop::ResumeCancelledSoon(*this);
}

void FrameLoop::Reach(FramePoint point) {
    // Posted functions run before the cancelled waits are resumed, so a wait cancelled by one of
    // them ends in this same update.
    if (point == FramePoint::Update) {
        ResumeFromFreshStack();
        RunPosted();
        ResumeCancelled();
    }
    ResumeWaits(point);
    if (point == FramePoint::Update) {
        ResumeTimers();
        Poll();
    }
    _state->Handlers[std::size_t(point)].Raise();
    ResumeFromFreshStack();
}

void FrameLoop::ResumeWaits(FramePoint point) {
    WaiterList& list = _state->Points[std::size_t(point)];
    if (list.IsEmpty())
        return;
    WaiterList due;
    // Moved to a list of its own, so that a task which waits for the same point again isn't
    // resumed twice in one pass.
    due.TakeAll(list);
    while (Waiter* waiter = due.First()) {
        // A wait for Update begun during Input or by a posted function has this frame's number and
        // is held over. Other points lack this test: a wait for EndOfFrame begun in Update ends in
        // the same frame.
        if (point == FramePoint::Update && static_cast<FrameWaiter*>(waiter)->_startFrame == _frameCount)
            break; // this and all behind it began to wait in this very frame
        due.TakeFirst()->Resume();
        ResumeFromFreshStack();
    }
    if (due.IsEmpty())
        return;
    // The waits held over go ahead of those added during this pass. The list thus stays in order
    // of beginning, on which the break above relies.
    due.TakeAll(list);
    list.TakeAll(due);
}

void FrameLoop::ResumeCancelled() {
    WaiterList due;
    due.TakeAll(_state->Cancelled);
    while (Waiter* waiter = due.TakeFirst()) {
        waiter->ResumeCancelled();
        ResumeFromFreshStack();
    }
}

void FrameLoop::RunPosted() {
    std::vector<std::function<void()>> posted;
    {
        const std::lock_guard lock(_state->PostedMutex);
        // Swapped out so that the functions run without the lock: they may call Post themselves,
        // and what they post runs at the next update.
        posted.swap(_state->Posted);
    }
    for (const auto& function : posted)
        RunLogged(function);
}

void FrameLoop::ResumeTimers() {
    // A sum of frame times misses a round number of seconds by a hair.
    const double now = _time + 1e-6;
    WaiterList early; // those begun in this very frame; a resumed task may cancel them
    while (!_state->Timers.empty() && _state->Timers.front()->_dueTime <= now) {
        FrameWaiter& timer = *_state->Timers.front();
        _state->RemoveTimer(timer);
        // Left in the heap, such a timer would stay at its front and block the loop. This is also
        // why a wait of 0 seconds lasts until the next frame.
        if (timer._startFrame == _frameCount) {
            early.Add(timer);
            continue;
        }
        timer.Resume();
        ResumeFromFreshStack();
    }
    while (Waiter* timer = early.TakeFirst())
        _state->AddTimer(static_cast<FrameWaiter&>(*timer));
}

void FrameLoop::Poll() {
    WaiterList due;
    due.TakeAll(_state->Polled);
    while (Waiter* waiter = due.TakeFirst()) {
        auto& polled = static_cast<FrameWaiter&>(*waiter);
        // Back in its list first: the condition itself may cancel the wait.
        _state->Polled.Add(polled);
        bool isDue = false;
        if (polled._startFrame != _frameCount) {
            try {
                isDue = polled._wait.Condition();
            } catch (...) {
                // An error in the condition ends the wait and is thrown in the waiting task by
                // await_resume.
                polled._error = std::current_exception();
                isDue = true;
            }
        }
        // If the condition cancelled its own token, the wait has already moved to the cancelled
        // list and must not be resumed here too.
        if (!isDue || polled._wait.Token.IsCancelled())
            continue;
        polled.Leave();
        polled.Resume();
        ResumeFromFreshStack();
    }
}

void FrameLoop::ResumeFromFreshStack() {
    while (!_state->WaitingForStack.empty()) {
        const auto task = _state->WaitingForStack.front();
        // Taken out before it resumes, because the task may queue itself again.
        _state->WaitingForStack.pop_front();
        task.resume();
    }
}

// Ends only if resumed tasks stop adding waits, so _isClosing must be set before the call.
void FrameLoop::CancelAll() {
    ResumeFromFreshStack();
    for (WaiterList& list : _state->Points)
        while (Waiter* waiter = list.TakeFirst())
            waiter->ResumeCancelled();
    while (!_state->Timers.empty()) {
        FrameWaiter& timer = *_state->Timers.front();
        _state->RemoveTimer(timer);
        timer.ResumeCancelled();
    }
    for (WaiterList* list : {&_state->Polled, &_state->Cancelled})
        while (Waiter* waiter = list->TakeFirst())
            waiter->ResumeCancelled();
    ResumeFromFreshStack();
}

FrameWaiter::FrameWaiter(FrameWait wait) : _wait(std::move(wait)), _loop(FrameLoop::Current()) {}

FrameWaiter FrameWait::operator co_await() const { return FrameWaiter(*this); }

// Ready means that the task doesn't suspend; await_resume then throws Cancelled straight away.
bool FrameWaiter::await_ready() { return _wasCancelled = _wait.Token.IsCancelled() || _loop._isClosing; }

void FrameWaiter::await_suspend(std::coroutine_handle<> task) {
    // Compared with the frame count later, so that a wait for Update, seconds or a condition never
    // ends in the frame in which it began.
    _startFrame = _loop._frameCount;
    FrameLoop::State& state = *_loop._state;
    switch (_wait.Kind) {
    case FrameWait::Kinds::Point:
        state.Points[std::size_t(_wait.Point)].Add(*this);
        break;
    case FrameWait::Kinds::Seconds:
        _dueTime = _loop._time + _wait.Seconds;
        _order = ++state.TimerCount;
        state.AddTimer(*this);
        break;
    case FrameWait::Kinds::Condition:
        state.Polled.Add(*this);
        break;
    }
    Suspend(task, _wait.Token);
}

void FrameWaiter::await_resume() {
    if (_wasCancelled)
        throw Cancelled();
    if (_error)
        std::rethrow_exception(_error);
}

void FrameWaiter::Leave() {
    // A place of 0 means the waiter is not in the heap but in a list, which may be a local one of
    // the pass now running.
    if (_timerPlace)
        _loop._state->RemoveTimer(*this);
    else
        Waiter::Leave();
}

Task<void> Frames(int count, CancellationToken token) {
    // A count of 0 or less ends without a wait, even under a cancelled token.
    for (; count > 0; --count)
        co_await NextFrame(token);
}

FrameWait While(std::function<bool()> condition, CancellationToken token) {
    return Until([condition = std::move(condition)] { return !condition(); }, std::move(token));
}

bool FreshStack::await_ready() const {
    // The absolute value makes the test hold whichever way the stack grows. Without a loop there
    // is no queue, so the task just goes on.
    return !current || std::abs(StackPlace() - current->_state->StackBase) < deepStack;
}

void FreshStack::await_suspend(std::coroutine_handle<> task) const {
    current->_state->WaitingForStack.push_back(task);
}

}
