/*
 * Moves values over time, frame by frame. Start puts a state into the list of the current frame
 * loop; Update adds the frame time to it and hands what is past the delay to GoTo, which begins
 * the change once, works out the loop and calls Apply. A natural end goes through Kill too, which
 * runs the last callback, ends the waits and marks the state for removal from the list. A tween
 * added to a sequence leaves the list and is moved by the sequence's Apply from then on.
 */
#include "engine/animation/Tween.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/tasks/Pace.hpp"

#include <algorithm>
#include <cmath>
#include <limits>

namespace engine {

double TweenState::TotalDuration() const {
    return Loops < 0 ? std::numeric_limits<double>::infinity() : Duration * Loops;
}

float TweenState::EasedShare(double localTime) const {
    const float share = Duration > 0 ? float(std::clamp(localTime / Duration, 0.0, 1.0)) : 1;
    return EaseCurve ? EaseCurve->At(share) : Eased(Easing, share, EaseAmount, EasePeriod);
}

void TweenState::GoTo(double time) {
    if (HasLostLink())
        return;
    if (!std::exchange(IsStarted, true)) {
        Begin();
        if (Started)
            Started();
    }
    // Read only after Begin, which may set a new Duration.
    const double total = TotalDuration();
    const bool isAtEnd = time >= total;
    int loop = 0;
    // With 3 loops of 2 seconds, time 5 gives loop 2 and 1 second in it. Time 6 is the end and
    // gives loop 2 with its full 2 seconds, not the start of a loop 3.
    double local = Duration;
    if (!isAtEnd && Duration > 0) {
        loop = int(std::max(time, 0.0) / Duration);
        local = std::max(time, 0.0) - loop * Duration;
    } else if (isAtEnd)
        loop = std::max(Loops, 1) - 1;
    const auto isBackwardLoop = [&](int index) { return LoopKind == engine::Loop::Yoyo && index % 2 == 1; };
    // A long step may pass whole loops; each is brought to its own end first, so that a sequence
    // misses no callback in them.
    for (; _loop < loop; ++_loop) {
        Apply(isBackwardLoop(_loop) ? 0 : Duration, isBackwardLoop(_loop));
        FinishLoop(LoopKind == engine::Loop::Restart);
    }
    _loop = loop;
    Apply(isBackwardLoop(loop) ? Duration - local : local, isBackwardLoop(loop));
    if (Updated)
        Updated();
    // Going back before the end clears the mark, so Completed runs again when the end is reached
    // again.
    if (isAtEnd && !std::exchange(IsCompleted, true) && Completed)
        Completed();
    else if (!isAtEnd)
        IsCompleted = false;
}

void TweenState::Kill(Killing killing) {
    if (IsKilled)
        return;
    const auto kept = shared_from_this();
    Killer = {};
    const bool isLost = HasLostLink();
    if (killing == Killing::Complete && !isLost && !IsCompleted && Loops >= 0)
        GoTo(std::numeric_limits<double>::infinity()); // its beginning may change how long it lasts
    IsKilled = true;
    // Taken out before the call, so it runs once even when a callback of GoTo above has already
    // killed this tween.
    if (Killed && !isLost)
        std::exchange(Killed, nullptr)();
    if (Ended) {
        if (isLost)
            Ended->Cancel();
        else
            Ended->Complete();
    }
}

Tween& Tween::SetEase(Ease ease, float amount, float period) {
    _state->Easing = ease;
    _state->EaseAmount = amount;
    _state->EasePeriod = period;
    // EasedShare prefers a curve, so an old one would hide the new ease.
    _state->EaseCurve.reset();
    return *this;
}

Tween& Tween::SetEase(Curve curve) {
    _state->EaseCurve = std::move(curve);
    return *this;
}

Tween& Tween::SetDelay(double seconds) {
    _state->Delay = seconds;
    return *this;
}

Tween& Tween::SetLoops(int count, Loop loop) {
    _state->Loops = count;
    _state->LoopKind = loop;
    return *this;
}

Tween& Tween::SetId(std::string id) {
    _state->Id = std::move(id);
    return *this;
}

Tween& Tween::LinkTo(Object& object) {
    _state->Link = object;
    _state->IsLinked = true;
    return *this;
}

Tween& Tween::KillWith(const CancellationToken& token) {
    // A raw pointer, because the state holds this callback and a shared one would keep the state
    // alive through itself.
    _state->Killer = token.OnCancelled([state = _state.get()] { state->Kill(Killing::Stop); });
    return *this;
}

Tween& Tween::OnStart(std::function<void()> callback) {
    _state->Started = std::move(callback);
    return *this;
}

Tween& Tween::OnUpdate(std::function<void()> callback) {
    _state->Updated = std::move(callback);
    return *this;
}

Tween& Tween::OnComplete(std::function<void()> callback) {
    _state->Completed = std::move(callback);
    return *this;
}

Tween& Tween::OnKill(std::function<void()> callback) {
    _state->Killed = std::move(callback);
    return *this;
}

void Tween::Kill(Killing killing) {
    if (_state)
        _state->Kill(killing);
}

void Tween::GoTo(double seconds) {
    // Update goes on from here: with a delay of 1, GoTo(0.5) leaves Elapsed at 1.5.
    _state->Elapsed = seconds + _state->Delay;
    _state->GoTo(seconds);
}

Task<> Tween::Wait() const {
    if (!IsActive())
        return {};
    if (_state->CanSkip() && !_state->HasLostLink()) {
        _state->Kill(Killing::Complete);
        return {};
    }
    if (!_state->Ended)
        _state->Ended.emplace();
    return _state->Ended->Wait();
}

Task<> Tween::Wait(CancellationToken token) const {
    const Tween self = *this;
    const auto killer = token.OnCancelled([tween = self]() mutable { tween.Kill(); });
    co_await self.Wait();
    // Kill stops the tween and ends the wait as done, so the cancellation has to be raised here.
    token.ThrowIfCancelled();
}

// The parts of a sequence in the order of their start.
class SequenceState final : public TweenState {
public:
    SequenceState() { Easing = Ease::Linear; }

    struct Part {
        double Start;
        std::shared_ptr<TweenState> Tween; // none for a callback
        std::function<void()> Callback;
    };

    void Add(Part part) {
        if (part.Tween) {
            part.Tween->IsInSequence = true;
            // A start at 2 with a delay of 0.5 and 3 seconds to run gives 5.5. Delay and loops are
            // read now; setting them later doesn't change this Duration.
            Duration = std::max(Duration, part.Start + part.Tween->Delay + part.Tween->TotalDuration());
        }
        Duration = std::max(Duration, part.Start);
        const auto place = std::ranges::upper_bound(_parts, part.Start, {}, &Part::Start);
        _parts.insert(place, std::move(part));
    }
    double LastStart = 0;

private:
    void Apply(double localTime, bool isBackward) override {
        const double now =
            EaseCurve || Easing != Ease::Linear ? double(EasedShare(localTime)) * Duration : localTime;
        const double before = std::exchange(_time, now);
        // Backwards the later parts go first, so where two parts move one value the earlier has
        // the last word.
        if (isBackward)
            for (auto part = _parts.rbegin(); part != _parts.rend(); ++part)
                Move(*part, before, now);
        else
            for (std::size_t index = 0; index < _parts.size(); ++index) // a callback may add parts
                Move(_parts[index], before, now);
    }
    void Move(const Part& part, double before, double now) {
        if (!part.Tween) {
            // A step takes in its new time but not its old one: a callback at 1 runs in the step
            // from 0.9 to 1 and not again from 1 to 1.1.
            const bool isPassed = before < now ? part.Start > before && part.Start <= now
                                               : part.Start < before && part.Start >= now;
            if (isPassed && part.Callback)
                part.Callback();
            return;
        }
        const double begin = part.Start + part.Tween->Delay;
        const double end = begin + part.Tween->TotalDuration();
        // A part that a backward step has just left goes on to GoTo with a negative time, which
        // counts as 0 and restores its beginning.
        if (now < begin && before <= begin)
            return; // not reached yet
        if (before >= end && now >= end && part.Tween->IsCompleted)
            return;
        part.Tween->GoTo(now >= end ? part.Tween->TotalDuration() : now - begin); // exactly its end
        // A sequence with more loops needs its parts again.
        if (part.Tween->IsCompleted && now >= end && Loops == 1)
            part.Tween->Kill(Killing::Stop);
    }
    void FinishLoop(bool isRestart) override {
        if (!isRestart)
            return;
        // In reverse, so that the earliest part sets a shared value last. For a part that takes
        // time, GoTo(0) also clears IsCompleted, without which Move could skip it in the next
        // loop.
        for (auto part = _parts.rbegin(); part != _parts.rend(); ++part)
            if (part->Tween)
                part->Tween->GoTo(0);
        // Before 0, so that callbacks at 0 run again.
        _time = -1;
    }

    std::vector<Part> _parts;
    double _time = -1;
};

namespace {

SequenceState& Parts(const Tween& sequence) { return static_cast<SequenceState&>(*sequence.State()); }

}

Sequence::Sequence() : Tween(Tweens::Start(std::make_shared<SequenceState>())) {}

Sequence& Sequence::Append(const Tween& tween) { return Insert(Parts(*this).Duration, tween); }

Sequence& Sequence::Join(const Tween& tween) { return Insert(Parts(*this).LastStart, tween); }

Sequence& Sequence::Insert(double atSeconds, const Tween& tween) {
    Parts(*this).LastStart = atSeconds;
    Parts(*this).Add({atSeconds, tween.State(), {}});
    return *this;
}

Sequence& Sequence::AppendInterval(double seconds) {
    // Join after a pause starts with the pause: after 1 second of tweens and a pause of 0.5, Join
    // goes to 1 and Append to 1.5.
    Parts(*this).LastStart = Parts(*this).Duration;
    Parts(*this).Duration += seconds;
    return *this;
}

Sequence& Sequence::AppendCallback(std::function<void()> callback) {
    return InsertCallback(Parts(*this).Duration, std::move(callback));
}

Sequence& Sequence::InsertCallback(double atSeconds, std::function<void()> callback) {
    // LastStart stays, so Join still goes by the last tween or pause.
    Parts(*this).Add({atSeconds, nullptr, std::move(callback)});
    return *this;
}

Tweens::Tweens(FrameLoop& loop) : _loop(loop) {
    _updates = loop.Every(FramePoint::Update, [this] { Update(); });
}

Tweens::~Tweens() {
    for (const auto& state : _running)
        if (state->Ended)
            state->Ended->Cancel();
}

Tween Tweens::Start(std::shared_ptr<TweenState> state) {
    // The factor for the frame time, in the base class; the Speed of a ValueTween is another
    // field, in units a second.
    state->Speed = Pace::Current().Speed();
    state->IsInstant = Pace::Current().IsInstant();
    FrameLoop::Current().Part<Tweens>()._running.push_back(state);
    return Tween(std::move(state));
}

void Tweens::Update() {
    const std::size_t count = _running.size(); // those begun meanwhile wait for the next frame
    for (std::size_t index = 0; index < count; ++index) {
        // A copy, since a callback may start tweens and so move the list in memory.
        const auto state = _running[index];
        if (state->IsKilled || state->IsInSequence)
            continue;
        if (state->HasLostLink()) {
            state->Kill(Killing::Stop);
            continue;
        }
        try {
            if (state->CanSkip()) {
                state->Kill(Killing::Complete);
                continue;
            }
            state->Elapsed += _loop.DeltaTime() * state->Speed;
            // Ten frames of 0.1 add up to just under 1, so a delay of 1 needs the tolerance to end
            // with the tenth.
            if (state->Elapsed + 1e-6 < state->Delay)
                continue;
            const double time = state->Elapsed - state->Delay;
            // A sum of frame times misses the end by a hair.
            state->GoTo(time + 1e-6 >= state->TotalDuration() ? state->TotalDuration() : time);
            if (state->IsCompleted)
                state->Kill(Killing::Stop);
        } catch (...) {
            DebugLog::Error("A tween was dropped after an error: " + ErrorText(std::current_exception()));
            state->Kill(Killing::Stop);
        }
    }
    std::erase_if(_running, [](const auto& state) { return state->IsKilled || state->IsInSequence; });
}

void Tweens::KillWhere(const std::function<bool(const TweenState&)>& condition, Killing killing) {
    // Goes over a copy, since callbacks of Kill may start tweens. Parts of a sequence are passed
    // over, so neither their id nor their target finds them here.
    for (const auto& state : std::vector(_running))
        if (!state->IsKilled && !state->IsInSequence && condition(*state))
            state->Kill(killing);
}

void Tweens::Kill(std::string_view id, Killing killing) {
    FrameLoop::Current().Part<Tweens>().KillWhere([&](const TweenState& state) { return state.Id == id; },
                                                  killing);
}

void Tweens::KillOf(const Object& target, Killing killing) {
    FrameLoop::Current().Part<Tweens>().KillWhere(
        [&](const TweenState& state) { return state.Target == &target; }, killing);
}

void Tweens::KillAll(Killing killing) {
    FrameLoop::Current().Part<Tweens>().KillWhere([](const TweenState&) { return true; }, killing);
}

std::size_t Tweens::Count() {
    const auto& running = FrameLoop::Current().Part<Tweens>()._running;
    // Killed ones stay listed until an Update removes them.
    return std::size_t(std::ranges::count_if(running, [](const auto& state) { return !state->IsKilled; }));
}

}
