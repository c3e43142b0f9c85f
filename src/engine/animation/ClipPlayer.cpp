/*
 * Moves a time through the current clip frame by frame, sets the tracked properties for it and
 * then raises the events passed. Play sets up the state that OnUpdate carries on. Values come
 * before events, so that a handler finds the objects where the clip has put them. A span of events
 * leaves out its start and includes its end, so neighbouring frames do not raise one twice; a
 * start of -1 lets in those at 0.
 */
#include "engine/animation/ClipPlayer.hpp"

#include "engine/animation/AnimatedProperty.hpp"
#include "engine/scene/World.hpp"
#include "engine/tasks/Pace.hpp"

#include <algorithm>
#include <cmath>

namespace engine {

// The first clip of a name stays; a later one with the same name is dropped.
void ClipPlayer::AddClip(ClipHandle clip) {
    if (clip && !FindClip(clip->Name))
        _clips.push_back(std::move(clip));
}

ClipHandle ClipPlayer::FindClip(std::string_view name) const {
    const auto place =
        std::ranges::find(_clips, name, [](const ClipHandle& clip) { return std::string_view(clip->Name); });
    return place == _clips.end() ? nullptr : *place;
}

void ClipPlayer::Play() {
    const ClipHandle clip = _clip; // a handler may set another
    if (!clip)
        return;
    const Pace& pace = Pace::Current();
    _pace = float(pace.Speed());
    _time = 0;
    // At an instant pace a clip is set to its end at once and raises all its events. A loop has no
    // end to jump to and plays on.
    _isPlaying = !pace.IsInstant() || clip->IsLoop;
    Apply(*clip, _isPlaying ? 0 : clip->Length);
    if (!_isPlaying)
        RaiseEvents(*clip, -1, clip->Length);
}

void ClipPlayer::Play(ClipHandle clip) {
    _clip = std::move(clip);
    Play();
}

Task<> ClipPlayer::PlayToEnd(ClipHandle clip, CancellationToken token) {
    // Read before the clip is moved away.
    const double seconds = clip->Length;
    Play(std::move(clip));
    return Pause(seconds, std::move(token));
}

void ClipPlayer::Sample(const ClipHandle& clip, float time) {
    Stop();
    if (clip)
        Apply(*clip, time);
}

void ClipPlayer::StopAndRewind() {
    Stop();
    if (_clip)
        Apply(*_clip, 0);
}

void ClipPlayer::OnEnabled() {
    if (_playsAutomatically)
        Play();
}

void ClipPlayer::OnUpdate() {
    if (!_isPlaying)
        return;
    const ClipHandle clip = _clip; // a handler may set another
    const float before = _time, end = clip->Length;
    _time += float(Holder().GetWorld().Loop().DeltaTime()) * _pace;
    if (_time + 1e-5f >= end) // a sum of frame times misses the end by a hair
        _time = std::max(_time, end);
    // With a length of 1, a step from 0.9 to 1.2 goes on at 0.2: it raises the events up to 1,
    // then those from 0 to 0.2. A loop without length ends like other clips, as fmod by 0 gives no
    // number.
    if (clip->IsLoop && end > 0 && _time >= end) {
        _time = std::fmod(_time, end);
        Apply(*clip, _time);
        RaiseEvents(*clip, before, end);
        if (_time > 0) // else the next frame passes the beginning
            RaiseEvents(*clip, -1, _time);
        return;
    }
    // Settled before the events, so that a clip which a handler starts is not stopped here.
    _isPlaying = _time < end;
    const float now = std::min(_time, end);
    Apply(*clip, now);
    RaiseEvents(*clip, before == 0 ? -1 : before, now);
}

void ClipPlayer::Apply(const Clip& clip, float time) {
    for (const Clip::Track& track : clip.Tracks) {
        SceneObject* target = track.Path.empty() ? &Holder() : Holder().Find(track.Path);
        if (target)
            AnimatedProperty::Find(track.Property)->Set(*target, track.At(time));
    }
}

void ClipPlayer::RaiseEvents(const Clip& clip, float from, float to) {
    for (const Clip::Event& event : clip.Events)
        if (event.Time > from && event.Time <= to)
            ClipEvent.Raise(event.Name);
}

}
