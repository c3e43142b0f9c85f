#include "features/competitions/tournament/PlayerIconsGenerator.hpp"

#include "engine/drawing/Sprites.hpp"
#include "foundation/files/Data.hpp"

#include <openssl/evp.h>

#include <algorithm>

namespace Features::Competitions {

using Foundation::Data;

namespace {

std::string FromBase64(const std::string& text) {
    std::string bytes(text.size(), '\0');
    const int length = EVP_DecodeBlock(reinterpret_cast<unsigned char*>(bytes.data()),
                                       reinterpret_cast<const unsigned char*>(text.data()), int(text.size()));
    if (length < 0)
        throw std::invalid_argument("A player's picture is no Base64");
    bytes.resize(std::size_t(length - std::ranges::count(text, '='))); // the filling counts as bytes
    return bytes;
}

}

PlayerIconsGenerator::PlayerIconsGenerator(std::string file)
    : _file(std::move(file)),
      _images(Data::LoadFromFile<Images>(_file).value_or(Images())) {}

void PlayerIconsGenerator::Save() const { Data::SaveToFile(_images, _file); }

engine::SpriteHandle PlayerIconsGenerator::Get(const std::string& playerName) const {
    const auto image = _images.find(playerName);
    return image == _images.end() ? nullptr
                                  : engine::Sprites::Make("Generated Sprite", FromBase64(image->second));
}

}
