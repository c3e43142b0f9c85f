#pragma once

#include "engine/animation/Clip.hpp"
#include "engine/base/Event.hpp"
#include "engine/scene/SceneObject.hpp"
#include "engine/tasks/Task.hpp"

namespace engine {

// Plays clips on its object and those below it, one at a time.
class ClipPlayer final : public Component {
public:
    // Raised for each named moment that a playing clip passes.
    engine::Event<const std::string&> ClipEvent;

    const ClipHandle& GetClip() const { return _clip; }
    // Makes a clip known under its name.
    void AddClip(ClipHandle clip);
    // None for an unknown name.
    ClipHandle FindClip(std::string_view name) const;

    // From the beginning of the current clip.
    void Play();
    void Play(ClipHandle clip);
    // Ends when the clip has been played once.
    Task<> PlayToEnd(ClipHandle clip, CancellationToken token);
    bool IsPlaying() const { return _isPlaying; }
    // Sets everything to what it is at a moment of the clip; nothing plays on.
    void Sample(const ClipHandle& clip, float time);
    // Ends where it is.
    void Stop() { _isPlaying = false; }
    // Ends and sets everything back to the clip's beginning.
    void StopAndRewind();

    void OnEnabled() override;
    void OnDisabled() override { Stop(); }
    void OnUpdate() override;

private:
    void Apply(const Clip& clip, float time);
    void RaiseEvents(const Clip& clip, float from, float to);

    ClipHandle _clip;
    std::vector<ClipHandle> _clips;
    bool _playsAutomatically = true;
    float _time = 0;
    float _pace = 1; // at which it began
    bool _isPlaying = false;

    BOOST_DESCRIBE_CLASS(ClipPlayer, (), (), (), (_clip, _clips, _playsAutomatically))
};

}
