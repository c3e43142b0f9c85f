#include "engine/drawing/Textures.hpp"

#include "engine/base/Workers.hpp"

#include <epoxy/gl.h>

#include <algorithm>
#include <map>
#include <utility>

namespace engine {

namespace {

struct Part {
    int Level = 0;
    Vector2Int Place, Size;
    Pixels Content;
    std::function<Pixels()> Draw; // the content, when it isn't there yet
};
struct Texture {
    Vector2Int Size;
    Textures::Format Format{};
    int Levels = 1;
    unsigned CardName = 0;
    std::vector<Part> Waiting;
    std::vector<Part> Kept; // of letters, which are small
};
struct State {
    std::map<int, Texture> All;
    std::vector<int> Changed;
    std::vector<unsigned> Dead;
    int LastNumber = 0;
};

// Lives until the process ends: pictures that go late still tell it.
State& Known() {
    static State& state = *new State;
    return state;
}

void CreateOnCard(Texture& texture) {
    const bool isColor = texture.Format == Textures::Format::Color;
    glGenTextures(1, &texture.CardName);
    glBindTexture(GL_TEXTURE_2D, texture.CardName);
    glTexStorage2D(GL_TEXTURE_2D, texture.Levels, isColor ? GL_RGBA8 : GL_R8, texture.Size.x, texture.Size.y);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER,
                    texture.Levels > 1 ? GL_LINEAR_MIPMAP_LINEAR : GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
}

void DrawWaiting(std::vector<Part>& waiting) {
    std::vector<std::pair<Part*, std::future<Pixels>>> drawn;
    for (Part& part : waiting)
        if (part.Draw)
            drawn.emplace_back(&part, Workers::Do(std::exchange(part.Draw, {})));
    for (auto& [part, pixels] : drawn)
        part->Content = pixels.get();
}

void Send(Texture& texture) {
    DrawWaiting(texture.Waiting);
    if (texture.CardName)
        glBindTexture(GL_TEXTURE_2D, texture.CardName);
    else
        CreateOnCard(texture);
    const bool isColor = texture.Format == Textures::Format::Color;
    for (Part& part : texture.Waiting) {
        glTexSubImage2D(GL_TEXTURE_2D, part.Level, part.Place.x, part.Place.y, part.Size.x, part.Size.y,
                        isColor ? GL_RGBA : GL_RED, GL_UNSIGNED_BYTE, part.Content.data());
        if (!isColor)
            texture.Kept.push_back(std::move(part));
    }
    texture.Waiting.clear();
}

}

int Textures::Create(Vector2Int size, Format format, int levels) {
    const int number = ++Known().LastNumber;
    Known().All[number] = {size, format, levels};
    return number;
}

void Textures::Destroy(int texture) {
    const auto place = Known().All.find(texture);
    if (place == Known().All.end())
        return;
    if (place->second.CardName)
        Known().Dead.push_back(place->second.CardName);
    Known().All.erase(place);
}

bool Textures::Exists(int texture) { return Known().All.contains(texture); }

void Textures::Write(int texture, int level, const Vector2Int& place, const Vector2Int& size, Pixels pixels) {
    Known().All.at(texture).Waiting.push_back({level, place, size, std::move(pixels), {}});
    Known().Changed.push_back(texture);
}

void Textures::Write(int texture, const Vector2Int& place, const Vector2Int& size,
                     std::function<Pixels()> draw) {
    Known().All.at(texture).Waiting.push_back({0, place, size, {}, std::move(draw)});
    Known().Changed.push_back(texture);
}

void Textures::Upload() {
    State& state = Known();
    if (state.Changed.empty() && state.Dead.empty())
        return;
    glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
    for (const int number : std::exchange(state.Changed, {}))
        if (const auto place = state.All.find(number); place != state.All.end())
            Send(place->second);
    glDeleteTextures(int(state.Dead.size()), state.Dead.data());
    state.Dead.clear();
}

unsigned Textures::CardName(int texture) {
    const auto place = Known().All.find(texture);
    return place == Known().All.end() ? 0 : place->second.CardName;
}

void Textures::ForgetCard() {
    State& state = Known();
    state.Dead.clear();
    std::erase_if(state.All, [](const auto& entry) { return entry.second.Format == Format::Color; });
    for (auto& [number, texture] : state.All) {
        texture.CardName = 0;
        std::ranges::move(texture.Waiting, std::back_inserter(texture.Kept));
        texture.Waiting = std::exchange(texture.Kept, {});
        state.Changed.push_back(number);
    }
}

}
