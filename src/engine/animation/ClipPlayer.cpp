#include "engine/animation/ClipPlayer.hpp"

#include "engine/animation/AnimatedProperty.hpp"
#include "engine/scene/World.hpp"

#include <algorithm>
#include <cmath>

namespace engine {

void ClipPlayer::AddClip(ClipHandle clip) {
    if (clip && !FindClip(clip->Name))
        _clips.push_back(std::move(clip));
}

ClipHandle ClipPlayer::FindClip(std::string_view name) const {
    const auto place =
        std::ranges::find(_clips, name, [](const ClipHandle& clip) { return std::string_view(clip->Name); });
    return place == _clips.end() ? nullptr : *place;
}

void ClipPlayer::SetSpeed(const ClipHandle& clip, float speed) { _speeds[clip.get()] = speed; }

void ClipPlayer::Play() {
    if (!_clip)
        return;
    _time = 0;
    _isPlaying = true;
    Apply(*_clip, 0);
}

void ClipPlayer::Play(ClipHandle clip) {
    _clip = std::move(clip);
    Play();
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
    const auto speed = _speeds.find(clip.get());
    const float before = _time;
    _time += float(Holder().GetWorld().Loop().DeltaTime()) * (speed == _speeds.end() ? 1 : speed->second);
    const float end = clip->Length;
    if (clip->IsLoop && end > 0 && _time >= end) {
        _time = std::fmod(_time, end);
        Apply(*clip, _time);
        RaiseEvents(*clip, before, end);
        RaiseEvents(*clip, -1, _time);
        return;
    }
    const float now = std::min(_time, end);
    _isPlaying = _time + 1e-5f < end;
    Apply(*clip, _isPlaying ? now : end);
    RaiseEvents(*clip, before == 0 ? -1 : before, _isPlaying ? now : end);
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
