#pragma once

#include "engine/drawing/Sprite.hpp"

#include <map>

namespace Features::Competitions {

// Keeps pictures of players on the device, so that each has to be sent only once.
class PlayerIconsGenerator {
public:
    // Goes on with what the file holds, a key of Foundation::Data.
    explicit PlayerIconsGenerator(std::string file);

    // A picture file in Base64. The first one of a player stays.
    void Add(const std::string& playerName, const std::string& image) { _images.emplace(playerName, image); }
    void Save() const;
    // None for a player without a picture; an unreadable one is an error.
    engine::SpriteHandle Get(const std::string& playerName) const;

private:
    using Images = std::map<std::string, std::string>;

    const std::string _file;
    Images _images;
};

}
