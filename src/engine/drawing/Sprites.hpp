#pragma once

#include "engine/drawing/Sprite.hpp"

#include <span>
#include <vector>

namespace engine {

// The pictures below content/art. A handle knows its size at once; the picture itself is read when it is
// first drawn, or before, in the background, when somebody asks in advance.
class Sprites {
public:
    static bool Exists(std::string_view address);
    // A missing one gives the placeholder and one log line.
    static SpriteHandle Get(std::string_view address);
    // Of a picture that stands in no file of the game. An unreadable one is an error.
    static SpriteHandle Make(std::string name, std::string image);
    // A window is there or coming. Without one nothing is read ahead: nobody would see it.
    static void ExpectWindow();
    // For virtual time, in which reading takes none: AreReady waits for what was asked for.
    static void ReadInNoTime();
    // Reads them in the background, so that the first frame that shows them need not wait.
    static void Prepare(std::span<const SpriteHandle> sprites);
    // True when all of them can be drawn at once.
    static bool AreReady(std::span<const SpriteHandle> sprites);
    // From here on it counts what is drawn.
    static void WatchAnew();
    // Frees the pictures that have not been drawn since then. Handles stay good: theirs are read again when
    // they are next drawn.
    static void ForgetUnseen();
    static std::vector<std::string> AllAddresses();
    // What is drawn where a picture should be and none is: nothing, and one line in the log.
    static const Sprite& Missing();

private:
    friend class DrawList;
    friend class Renderer;
    // Whether it can be drawn now; otherwise its reading begins.
    static bool Want(const Sprite& sprite);
    // Begins its reading, since it may soon be drawn.
    static void ReadAhead(const Sprite& sprite);
    // Waits for all that was wanted, while several threads read.
    static void LoadWanted();
};

}
