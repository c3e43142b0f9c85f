#pragma once

#include "engine/animation/Ease.hpp"
#include "engine/reflection/Reflection.hpp"

#include <memory>

namespace engine {

// A written movement of an object and those below it, from a file below content/animations.
struct Clip {
    struct Key {
        float Time = 0;
        std::vector<float> Value;
        // How the value gets here from the key before.
        engine::Ease Ease = engine::Ease::InOutSine;
    };
    struct Track {
        // From the player's object to the one that changes; empty for itself.
        std::string Path;
        std::string Property;
        std::vector<Key> Keys;
        // The value at a moment; a clip that was checked has at least one key.
        std::vector<float> At(float time) const;
    };
    struct Event {
        float Time = 0;
        std::string Name;
    };

    std::string Name;
    // Seconds; without it the clip ends with its last key.
    float Length = 0;
    bool IsLoop = false;
    std::vector<Track> Tracks;
    std::vector<Event> Events;

    // What is wrong in it, a line each.
    std::vector<std::string> Problems() const;
};
BOOST_DESCRIBE_STRUCT(Clip::Key, (), (Time, Value, Ease))
BOOST_DESCRIBE_STRUCT(Clip::Track, (), (Path, Property, Keys))
BOOST_DESCRIBE_STRUCT(Clip::Event, (), (Time, Name))
BOOST_DESCRIBE_STRUCT(Clip, (), (Name, Length, IsLoop, Tracks, Events))

// Held by components and configurations, and written there as the clip's address. A missing clip is empty and
// logged.
using ClipHandle = std::shared_ptr<const Clip>;

template <>
struct TextForm<ClipHandle> {
    static std::string ToText(const ClipHandle& clip) { return clip ? clip->Name : ""; }
    static bool FromText(ClipHandle& clip, std::string_view address);
    static bool Exists(std::string_view address);
};

}
